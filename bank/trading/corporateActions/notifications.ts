import { Decimal } from 'decimal.js';
import type { Activity } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { printedCount, printedDay, printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { findInstrument } from '../../investments/instruments/catalogue.ts';
import { notify } from '../../notifications/notify.ts';
import { type CorporateAction, cashFrom, electedAmountOf, sharesFrom } from './corporateActions.ts';
import { currencyOf } from './elections.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INVEST_CORPORATE_ACTION_ANNOUNCED: { id: string };
    INVEST_CORPORATE_ACTION_DECIDED: { id: string };
    INVEST_CORPORATE_ACTION_SETTLED: { activityId: string };
    INVEST_DIVIDEND_PAID: { activityId: string };
  }
}

function nameOf(ric: string): Wording {
  const { nameEn = ric, nameZh } = findInstrument(ric) ?? {};
  return { en: nameEn, zh: nameZh ?? nameEn };
}

const sharesOf = (count: Decimal.Value, { en, zh }: Wording): Wording => ({
  en: `${printedCount(count)} ${new Decimal(count).eq(1) ? 'share' : 'shares'} of ${en}`,
  zh: `${printedCount(count)} 股${zh}`,
});

/** Dividends are paid in cash and shares stay without a choice, but rights are lost. */
const QUESTIONS: Record<CorporateAction['type'], (company: Wording, day: Wording) => Wording> = {
  CHOICE_DIVIDEND_ISSUE: ({ en, zh }, day) => ({
    en: `${en} pays a dividend. Choose cash or new shares by ${day.en}.`,
    zh: `${zh}將派發股息，你可選擇收取現金或新股。截止日期：${day.zh}。`,
  }),
  RIGHTS_ISSUE: ({ en, zh }, day) => ({
    en: `${en} offers you new shares. Rights that you don’t take up by ${day.en} lapse without value.`,
    zh: `${zh}向你提呈供股。截至 ${day.zh}仍未行使的供股權將告失效，並無價值。`,
  }),
  TENDER_ISSUE: ({ en, zh }, day) => ({
    en: `There’s an offer for your ${en} shares. You can accept it by ${day.en}.`,
    zh: `你持有的${zh}股份獲提出收購要約，如欲接納，請作出選擇。截止日期：${day.zh}。`,
  }),
};

export function tellOfAnnouncement(bank: Bank, { id, customerId, ric, type, expiryDate }: CorporateAction): void {
  notify(bank, customerId, 'INVEST_CORPORATE_ACTION_ANNOUNCED', {
    title: { en: 'A company asks for your choice', zh: '公司行動待你選擇' },
    body: QUESTIONS[type](nameOf(ric), printedDay(dayOf(expiryDate))),
    data: { id },
  });
}

export function remindOfRights(bank: Bank, { id, customerId, ric, expiryDate }: CorporateAction): void {
  notify(bank, customerId, 'INVEST_CORPORATE_ACTION_ANNOUNCED', {
    title: { en: 'Your rights lapse soon', zh: '你的供股權即將失效' },
    body: QUESTIONS.RIGHTS_ISSUE(nameOf(ric), printedDay(dayOf(expiryDate))),
    data: { id },
  });
}

const DECISIONS = {
  REJECTED: {
    open: {
      en: 'It wasn’t accepted. You can choose again until the offer expires.',
      zh: '選擇未獲接納，你可於到期前重新選擇。',
    },
    over: {
      en: 'It wasn’t accepted, and the time to choose is over.',
      zh: '選擇未獲接納，而選擇期限已過。',
    },
  },
  SUCCESS: {
    open: {
      en: 'It’s confirmed. You can still change it until the offer expires.',
      zh: '選擇已獲確認，到期前仍可更改。',
    },
    over: { en: 'It’s confirmed.', zh: '選擇已獲確認。' },
  },
  UNCHANGED: {
    open: {
      en: 'Your change wasn’t accepted. What was confirmed before still stands, and you can change it until the offer expires.',
      zh: '更改未獲接納，先前已確認的選擇維持不變，到期前仍可更改。',
    },
    over: {
      en: 'Your change wasn’t accepted. What was confirmed before still stands.',
      zh: '更改未獲接納，先前已確認的選擇維持不變。',
    },
  },
} as const;

/** A choice of the last minute is decided when the offer is over. */
export function tellOfDecision(
  bank: Bank,
  { id, customerId, ric, expiryDate }: CorporateAction,
  decision: keyof typeof DECISIONS,
): void {
  const { en, zh } = nameOf(ric);
  notify(bank, customerId, 'INVEST_CORPORATE_ACTION_DECIDED', {
    title: { en: `Your choice for ${en}`, zh: `你就${zh}作出的選擇` },
    body: DECISIONS[decision][expiryDate > bank.clock.now().toISOString() ? 'open' : 'over'],
    data: { id },
  });
}

/** Rights are worth something until the last day. */
export function tellOfLapse(bank: Bank, { id, customerId, ric }: CorporateAction): void {
  const { en, zh } = nameOf(ric);
  notify(bank, customerId, 'INVEST_CORPORATE_ACTION_DECIDED', {
    title: { en: 'Your rights have lapsed', zh: '你的供股權已失效' },
    body: {
      en: `The time to subscribe for new shares of ${en} is over.`,
      zh: `${zh}的供股認購期已結束。`,
    },
    data: { id },
  });
}

/** "1,205.00 HKD and 9 shares of Cloudstair Properties". */
function receivedFrom({ ric, choices }: CorporateAction): Wording {
  const cash = sum(choices.map(cashFrom));
  const money = cash.gt(0) ? printedMoney(cash, currencyOf(ric)) : undefined;
  const shares = choices.flatMap((choice) => {
    const count = sharesFrom(choice);
    return choice.shares && count.gt(0) ? [sharesOf(count, nameOf(choice.shares.ric))] : [];
  });
  return {
    en: [money, ...shares.map(({ en }) => en)].filter(Boolean).join(' and '),
    zh: [money, shares.map(({ zh }) => zh).join('及 ')].filter(Boolean).join(' 及 '),
  };
}

export function tellOfSettlement(bank: Bank, action: CorporateAction, activityId: string): void {
  const { customerId, ric, type } = action;
  const { en, zh } = nameOf(ric);
  const received = receivedFrom(action);
  const given = sharesOf(electedAmountOf(action), { en, zh });
  const messages: Record<CorporateAction['type'], { title: Wording; body: Wording }> = {
    CHOICE_DIVIDEND_ISSUE: {
      title: { en: 'Dividend received', zh: '已收取股息' },
      body: { en: `${en} paid you ${received.en}.`, zh: `${zh}已向你派發 ${received.zh}。` },
    },
    RIGHTS_ISSUE: {
      title: { en: 'New shares received', zh: '已收到新股' },
      body: { en: `You now have another ${received.en}.`, zh: `你認購的 ${received.zh}已存入投資戶口。` },
    },
    TENDER_ISSUE: {
      title: { en: 'Tender offer settled', zh: '收購要約已完成' },
      body: {
        en: `You gave ${given.en} and received ${received.en}.`,
        zh: `你已交出 ${given.zh}，並收到 ${received.zh}。`,
      },
    },
  };
  notify(bank, customerId, 'INVEST_CORPORATE_ACTION_SETTLED', { ...messages[type], data: { activityId } });
}

/** Of a company or a fund, in cash. */
export function tellOfDividend(bank: Bank, { id, customerId, amount, currencyCode }: Activity, payer: Wording): void {
  const money = printedMoney(amount, currencyCode);
  notify(bank, customerId, 'INVEST_DIVIDEND_PAID', {
    title: { en: 'Dividend received', zh: '已收取股息' },
    body: {
      en: `${payer.en} paid you a dividend of ${money}.`,
      zh: `${payer.zh}已派發股息 ${money} 予你。`,
    },
    data: { activityId: id },
  });
}
