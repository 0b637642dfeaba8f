/*
 * Maps a rule of any supported kind to the icons, texts and button of its row. Rules carrying a
 * `_ruleType` are handled first; the rest are told apart by their GraphQL `__typename`. Saving
 * rules can arrive either way and share one helper. Transfers, bills and funds pulls take their
 * wording from ruleTexts.ts, and the hidden-amount flag is passed along to each text that could
 * show a figure.
 */
import { useNow } from '#/components/dates/useNow';
import './texts';
import '#/core/errors/texts';
import type { ComponentProps } from 'react';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { IconWithBottomRightIcon } from '#/components/cornerIcon/IconWithBottomRightIcon';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { amountWithCurrency } from '#/components/numbers/money';
import { SavingRuleStatus } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { TextKey } from '#/core/texts/defineTexts';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { type Frequency, getFrequencyText } from './Frequency';
import type { Rule, SavingRulePreview } from './Rule';
import {
  getBillPaymentDescription,
  getBillPaymentHeadline,
  getBillPaymentTitleTS,
  getFundsPullDescription,
  getFundsPullHeadline,
  getPaymentDescription,
  getPaymentHeadline,
  getPaymentTitleTS,
  type RuleHeadline,
} from './ruleTexts';
import { usePaidAddress } from './usePaidAddress';

/**
 * A row without a `headline` carries its whole meaning in `title` and `description`. `buttonTS` is
 * still a key to be translated, unlike the other texts.
 */
type RuleData = {
  primaryIcon: KivIconName;
  secondaryIcon: KivIconName;
  gradient: ComponentProps<typeof IconWithBottomRightIcon>['gradient'];
  title: string;
  headline?: RuleHeadline;
  description?: string;
  buttonTS: TextKey;
};

/**
 * Gives the shared defaults, with "remove" as the button. Callers spread it first, so a `buttonTS`
 * written after it wins, as for saving rules, which offer editing.
 */
const look = (primaryIcon: KivIconName, secondaryIcon: KivIconName, gradient: RuleData['gradient'] = 'BrandDebit') =>
  ({ primaryIcon, secondaryIcon, gradient, buttonTS: 'payment.rules.button.remove' }) as const;

const scheduleIcon = (frequency: Frequency | null | undefined) => (frequency ? 'recurring' : 'date');

/** What a rule's row is drawn from. */
export function useRuleData(rule: Rule, isAmountHidden = false): RuleData {
  // All hooks run before the switches, because the branches return early and React needs the same
  // hooks in the same order on every render.
  const t = useTranslation();
  const locale = useLocale();
  const dates = useDayjsi18n();
  const now = useNow();
  const getPaidAddress = usePaidAddress();

  // Amount and frequency in one line, such as "80.00 HKD · Monthly" in English. Hiding replaces
  // the figure but keeps the currency and the frequency.
  const howMuch = (amount: number, currency: string, frequency: Frequency) =>
    t('payment.rules.savingRule.title', {
      amount: isAmountHidden ? `${HIDDEN_AMOUNT} ${currency}` : amountWithCurrency(amount, currency),
      frequency: getFrequencyText(t, frequency),
    });

  function describeSaving(saving: SavingRulePreview): RuleData {
    const accounts = t('payment.rules.savingRule.accounts', {
      from: getAccountName(t, saving.fromAccount),
      to: getAccountName(t, saving.toAccount),
    });
    // The run date is a Hong Kong day, so it is converted before formatting.
    const nextRun = t('payment.rules.savingRule.next', {
      date: dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(saving.nextRunDate)),
    });
    // A paused rule shows only its accounts; the next run date is left out.
    return {
      ...look('goals', 'recurring'),
      title: howMuch(saving.amount, saving.currency, saving.frequency),
      description: saving.status === SavingRuleStatus.Paused ? accounts : `${accounts}\n${nextRun}`,
      buttonTS: 'common.cta.edit',
    };
  }

  // There is no default here on purpose of flow: a rule without a matching `_ruleType` goes on to
  // the second switch.
  switch (rule._ruleType) {
    case 'SavingRule':
      return describeSaving(rule);
    // The bill account and the schedule take a line each; `filter(Boolean)` drops an absent
    // account so that no blank line is left.
    case 'BillPaymentRule':
      return {
        ...look('utilities', scheduleIcon(rule.scheduleDetails?.recurringDetails?.frequency), 'S1BlueBlue'),
        title: t(getBillPaymentTitleTS(rule)),
        headline: getBillPaymentHeadline(rule, locale, isAmountHidden),
        // Somebody else’s bill at the same merchant may be planned too.
        description: [rule.billAccount, getBillPaymentDescription(rule, t, locale, isAmountHidden)]
          .filter(Boolean)
          .join('\n'),
      };
    case 'CreditPaymentRule': {
      const { title, schedule } = rule;
      // ONCE is itself a frequency, so `scheduleIcon` would draw a single payment as recurring; it
      // is compared by value instead.
      return {
        ...look('credit', rule.rule.frequency === 'ONCE' ? 'date' : 'recurring', 'Credit'),
        title,
        description: rule.fromAccount
          ? t('payment.rules.creditPayment.description', { schedule, accountName: getAccountName(t, rule.fromAccount) })
          : schedule,
        buttonTS: 'common.cta.edit',
      };
    }
    // The amount is in the currency of the side that was fixed: for a BUY rule selling HKD for
    // USD, 100 means 100 USD, otherwise 100 HKD. The title reads "HKD to USD" in both cases.
    case 'RecurringFxRule': {
      const { buyCurrency, sellCurrency } = rule;
      return {
        ...look('currencies', 'recurring', 'S4BlueGreen'),
        title: t('payment.rules.recurringFx.title', { buyCurrency, sellCurrency }),
        description: howMuch(
          rule.amount,
          rule.tradeType === 'BUY' ? buyCurrency : sellCurrency,
          rule.executionFrequency,
        ),
      };
    }
  }

  switch (rule.__typename) {
    case 'SavingRule':
      return describeSaving(rule);
    // Only the last four characters of the account number reach the row: "12345678" becomes
    // "5678".
    case 'Edda':
      return {
        ...look('bank', 'arrowDown'),
        title: locale === SupportedLanguages.En ? rule.bankName : rule.bankNameTC,
        description: t('payment.rules.edda.description', { last4: rule.accountNumber.slice(-4) }),
      };
    // An `address` already on the rule takes precedence over the one worked out from `toAddress`.
    // If the result is empty, its line is dropped and the schedule stands alone.
    case 'PaymentRuleResponse':
      return {
        ...look('peerPeer', scheduleIcon(rule.frequency), 'S2BluePurple'),
        title: t(getPaymentTitleTS(rule)),
        headline: getPaymentHeadline(rule, t, isAmountHidden),
        // Two transfers to one payee may go to their old and their new account.
        description: [rule.address ?? getPaidAddress(rule), getPaymentDescription(rule, t, isAmountHidden)]
          .filter(Boolean)
          .join('\n'),
      };
    // `now` comes from the hook, so the choice between "from" and "next on" follows the same clock
    // as the row.
    case 'FundsPullResponse':
      return {
        ...look('bank', scheduleIcon(rule.frequency)),
        title: t('payment.rules.fundsPull.title'),
        headline: getFundsPullHeadline(rule, locale, isAmountHidden),
        description: getFundsPullDescription(rule, t, locale, isAmountHidden, now),
      };
    // An unknown kind gets a warning in the log and an error row, so one such rule does not break
    // the list around it. The log entry names no details of the rule.
    default:
      Logger.warn('Unexpected rule type passed to RuleItem.', {}, { squad: Squad.PFM, journey: Journey.SHARED });
      return {
        ...look('error', 'error', 'trustBlue'),
        title: t('common.errors.modularError.title'),
        buttonTS: 'common.errors.modularError.title',
      };
  }
}
