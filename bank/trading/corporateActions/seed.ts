import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { credited } from '../../frame/rounding.ts';
import { addDays, dayOf, daysBetween, endOfDay, HOUR, later, startOfDay } from '../../frame/time.ts';
import { findInstrument, type Instrument } from '../../investments/instruments/catalogue.ts';
import { nextDividendDayAfter } from '../../investments/instruments/payouts.ts';
import { lowerPrice, priceOf } from '../../investments/instruments/prices.ts';
import { holdingsOf } from '../holdings/holdings.ts';
import { nextTradingDay, previousTradingDay } from '../market/calendar.ts';
import type { Choice, CorporateAction } from './corporateActions.ts';
import { canSubscribe } from './elections.ts';
import { tellOfAnnouncement } from './notifications.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** When the next company asks its shareholders, and how often that was so. */
    nextAnnouncement: { day: string; round: number };
  }
}

type Terms = Pick<CorporateAction, 'ric' | 'type' | 'descriptionEn' | 'descriptionZhHk' | 'entitledAmount'> &
  Partial<Pick<CorporateAction, 'dividendPerShare' | 'subscriptionPrice'>> & { choices: Omit<Choice, 'id'>[] };

/** With cents, or as many places as the price has. */
const written = (price: string) => new Decimal(price).toFixed(Math.max(2, new Decimal(price).decimalPlaces()));

/** Cash, or new shares at the price that the company has set. */
function choiceDividend(
  ric: string,
  nameEn: string,
  nameZh: string,
  entitledAmount: number,
  dividend: string,
  price: string,
): Terms {
  const ratio = (Number(dividend) / Number(price)).toFixed(6);
  return {
    ric,
    type: 'CHOICE_DIVIDEND_ISSUE',
    entitledAmount,
    dividendPerShare: dividend,
    descriptionEn: `${nameEn} pays a final dividend of ${written(dividend)} HKD for each share. You can take it in cash, in new shares at ${written(price)} HKD each, or in part of both. The dividend of shares that aren’t needed for a whole new one is paid in cash. Without a choice you get cash.`,
    descriptionZhHk: `${nameZh}派發末期股息每股 ${written(dividend)} 港元。你可選擇收取現金、以每股 ${written(price)} 港元收取新股，或兩者各佔一部分。如部分股份不足以換取一股新股，其股息以現金派發。如未作選擇，你將收取現金。`,
    choices: [
      { amount: entitledAmount, descriptionEn: 'Cash dividend', descriptionZhHk: '現金股息', cash: dividend },
      {
        amount: 0,
        descriptionEn: `Dividend in new shares at ${written(price)} HKD`,
        descriptionZhHk: `以股代息，每股 ${written(price)} 港元`,
        shares: { ric, ratio },
      },
    ],
  };
}

const rightsIssue = (ric: string, nameEn: string, nameZh: string, rights: number, price: string): Terms => ({
  ric,
  type: 'RIGHTS_ISSUE',
  entitledAmount: rights,
  subscriptionPrice: price,
  descriptionEn: `${nameEn} offers its shareholders two new shares for each right, at ${written(price)} HKD a share. Compare that with the market price first. Rights that you don’t take up lapse without value.`,
  descriptionZhHk: `${nameZh}向股東提呈供股，每份供股權可按每股 ${written(price)} 港元認購兩股新股，認購前請先比較市價。未行使的供股權將告失效，並無價值。`,
  choices: [
    { amount: 0, descriptionEn: 'Let the rights lapse', descriptionZhHk: '放棄供股權' },
    {
      amount: 0,
      descriptionEn: 'Subscribe for new shares',
      descriptionZhHk: '認購新股',
      shares: { ric, ratio: '2' },
    },
  ],
});

/** Both ways of accepting it are worth about the same, and more than the shares. */
const tender = (ric: string, nameEn: string, nameZh: string, shares: number, price: string): Terms => ({
  ric,
  type: 'TENDER_ISSUE',
  entitledAmount: shares,
  descriptionEn: `A shareholder of ${nameEn} offers to buy your shares for ${written(price)} HKD each, or to exchange every ten of them for six shares of Blue Heron Shipping. Shares that don’t make up a whole new one stay yours. You can accept for some of your shares, or for none.`,
  descriptionZhHk: `${nameZh}一名股東提出以每股 ${written(price)} 港元收購你的股份，或以每 10 股換取 6 股藍鷺航運。不足以換取一股的股份仍由你持有。你可就部分股份接納要約，亦可不接納。`,
  choices: [
    {
      amount: 0,
      descriptionEn: `Sell for cash at ${written(price)} HKD`,
      descriptionZhHk: `以每股 ${written(price)} 港元換取現金`,
      cash: price,
    },
    {
      amount: 0,
      descriptionEn: 'Exchange 10 for 6 of Blue Heron',
      descriptionZhHk: '每 10 股換取 6 股藍鷺航運',
      shares: { ric: '00316.HK', ratio: '0.6' },
    },
  ],
});

/** In each status once, by the days until they expire. */
const ADA: readonly (readonly [CorporateAction['status'], expiresIn: number, Terms])[] = [
  ['PENDING_CHOICE_SELECTION', 9, rightsIssue('00857.HK', 'Amberfield Oil', '琥珀田石油', 800, '5.6')],
  ['PENDING_CHOICE_SELECTION', 16, tender('00005.HK', 'Marigold Harbour Bank', '金盞海港銀行', 450, '71.5')],
  ['OPEN', 12, choiceDividend('00016.HK', 'Cloudstair Properties', '雲階地產', 500, '1.85', '74.2')],
  ['PENDING_CUSTODIAN', 6, choiceDividend('00836.HK', 'Southwind Power', '南風電力', 2000, '0.42', '16.8')],
  ['SUCCESS', 5, choiceDividend('02688.HK', 'Clearburn Gas', '清焰燃氣', 300, '1.1', '52.9')],
  ['REJECTED', 4, choiceDividend('00066.HK', 'Nine Bays Railway', '九灣鐵路', 1000, '0.89', '26.5')],
  ['PENDING_SETTLEMENT', -1, choiceDividend('01299.HK', 'Evermoor Assurance', '恒野保險', 400, '1.13', '69.4')],
  ['EXPIRED', -20, rightsIssue('01618.HK', 'Redcliff Minerals', '紅崖礦業', 1200, '0.4')],
  ['CLOSED', -62, choiceDividend('00388.HK', 'Kestrel Clearing', '紅隼結算', 100, '3.9', '298')],
];

const DAYS_TO_PAYMENT = 3;

/** An election can be made until its last day ends, on which the market trades. What it brings arrives a few trading days later. */
function datesOf(today: string, expiresIn: number) {
  const day = previousTradingDay('HK', addDays(today, expiresIn + 1));
  return {
    expiryDate: endOfDay(day),
    paymentDate: later(startOfDay(nextTradingDay('HK', day, DAYS_TO_PAYMENT)), 10 * HOUR),
  };
}

const withIds = (choices: Terms['choices']): Choice[] =>
  choices.map((choice, place) => ({ ...choice, id: `choice-${place + 1}` }));

const DAYS_BETWEEN = 14;
const DAYS_TO_ELECT = 16;
/** No company asks its shareholders twice within half a year. */
const DAYS_OF_REST = 180;

const askedBy = (bank: Bank, ric: string) => bank.state.corporateActions.filter((action) => action.ric === ric);

/**
 * What a company offers is worth a hundredth of the shares, as a dividend and as rights alike, and the price falls by as
 * much: nobody gains by buying for the day.
 */
const OFFERED = { worth: '0.01', dividendShares: '0.95', rights: '0.965' };

const portionOf = (bank: Bank, ric: string, share: string) =>
  priceOf(bank, ric).times(share).toSignificantDigits(4).toFixed();

/** A few shares of a penny stock bring less than a cent, so nobody is asked about them. */
const bringsMoney = (bank: Bank, { ric, quantity }: { ric: string; quantity: Decimal.Value }) =>
  credited(Decimal.mul(portionOf(bank, ric, OFFERED.worth), quantity)).gt(0);

/** The company's dividends and rights take turns. */
function announce(bank: Bank, { ric, nameEn, nameZh }: Instrument, day: string) {
  const portion = (share: string) => portionOf(bank, ric, share);
  const hasRights = new Set(askedBy(bank, ric).map(({ expiryDate }) => expiryDate)).size % 2 === 1;
  const holders = bank.state.positions.filter((position) => position.ric === ric && bringsMoney(bank, position));
  for (const { customerId, quantity } of holders) {
    const held = Number(quantity);
    const { choices, ...terms } =
      hasRights && canSubscribe(bank, customerId, ric)
        ? rightsIssue(ric, nameEn, nameZh ?? nameEn, Math.ceil(held / 5), portion(OFFERED.rights))
        : choiceDividend(ric, nameEn, nameZh ?? nameEn, held, portion(OFFERED.worth), portion(OFFERED.dividendShares));
    const action: CorporateAction = {
      ...terms,
      ...datesOf(day, DAYS_TO_ELECT),
      id: `vca-${randomUUID()}`,
      customerId,
      status: terms.type === 'CHOICE_DIVIDEND_ISSUE' ? 'OPEN' : 'PENDING_CHOICE_SELECTION',
      choices: withIds(choices),
      requestIds: [],
    };
    bank.state.corporateActions.push(action);
    tellOfAnnouncement(bank, action);
  }
  lowerPrice(bank, ric, OFFERED.worth);
}

/** Companies go on asking all their shareholders: every fortnight, at least one of those that a customer holds. */
export function* dueAnnouncements(bank: Bank): Iterable<DueWork> {
  const { day, round } = bank.state.nextAnnouncement;
  yield {
    at: later(startOfDay(day), 9 * HOUR),
    run() {
      bank.state.nextAnnouncement = { day: addDays(day, DAYS_BETWEEN), round: round + 1 };
      const asking = new Set<Instrument>();
      for (const customerId of new Set(bank.state.positions.map((position) => position.customerId))) {
        const companies = holdingsOf(bank, customerId).flatMap((holding) => {
          const { ric, isUnlisted } = holding;
          const company = findInstrument(ric);
          if (company?.market !== 'HK' || company.kind !== 'stock' || company.isSuspended || isUnlisted) return [];
          if (!bringsMoney(bank, holding)) return [];
          const isResting = askedBy(bank, ric).some(
            ({ expiryDate }) => daysBetween(dayOf(expiryDate), day) < DAYS_OF_REST,
          );
          return isResting ? [] : [company];
        });
        const next = companies[round % companies.length];
        if (next && !companies.some((company) => asking.has(company))) asking.add(next);
      }
      for (const company of asking) announce(bank, company, day);
    },
  };
}

export function seed(bank: Bank): void {
  const today = bank.clock.today();
  bank.state.nextAnnouncement = { day: addDays(today, DAYS_BETWEEN), round: 0 };
  bank.state.nextDividendDay = nextDividendDayAfter(today);
  bank.state.corporateActions = ADA.map(([status, expiresIn, { choices, ...terms }], index) => {
    const dates = datesOf(today, expiresIn);
    return {
      ...terms,
      ...dates,
      id: `vca-${terms.ric.slice(0, 5)}-${index + 1}`,
      customerId: CAST.ada.id,
      status,
      choices: withIds(choices),
      requestIds: [],
      // The custodian takes its time over this one.
      decision:
        status === 'PENDING_CUSTODIAN' ? { at: later(dates.expiryDate, -24 * HOUR), isRejected: false } : undefined,
    };
  });
}
