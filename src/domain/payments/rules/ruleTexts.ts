/*
 * Turns payment, bill payment and funds-pull rules into text: a title, a headline with the other
 * party and the amount, and a description of schedule and account. The functions keep no state;
 * the caller hands in the translation function, the locale and whether amounts are hidden. Title
 * functions return a text key that the caller still has to translate, while headlines and
 * descriptions come back as finished strings. Absent dates, names or frequencies lead to an empty
 * string, a fallback or a different wording, not to an error.
 */
import './texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { isFuture } from '#/components/dates/comparisons';
import { amountWithCurrency } from '#/components/numbers/money';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import type { TextKey } from '#/core/texts/defineTexts';
import { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { Frequency, getFrequencyText } from './Frequency';
import type { BillPaymentRule, FundsPullRule, PaymentRule } from './Rule';

const NORMAL_PAYMENT = 'NORMAL_PAYMENT';

/**
 * Empty for a missing date; `getPaymentDescription` relies on that to choose its undated wording.
 */
const dayText = (date: string | null | undefined) => (date ? Dayjsi18n.getLocalisedFormat('dayMonthYear', date) : '');

const nameOf = (t: TranslationFunction, account: NamedAccount | null | undefined) =>
  account ? getAccountName(t, account) : '';

/**
 * When hidden, the figure never enters the string, but the currency stays visible.
 */
const moneyText = (rule: { amount?: number | null; currency: string }, isHidden: boolean) =>
  isHidden ? `${HIDDEN_AMOUNT} ${rule.currency}` : amountWithCurrency(rule.amount, rule.currency);

/**
 * "Up to" stands before a direct debit's amount unless `isAmountFixed` is set; an absent flag
 * counts as not fixed. An EDDA rule of 80 HKD thus reads "Up to 80.00 HKD".
 */
const getUnfixedPrefix = ({ ruleType, isAmountFixed }: PaymentRule, t: TranslationFunction) =>
  ruleType === NORMAL_PAYMENT || isAmountFixed ? '' : t('payment.rules.billPayment.summaryDescription.unfixedAmount');

const merchantNameOf = ({ merchant }: BillPaymentRule, locale: SupportedLanguages) =>
  merchant?.merchantName[locale === SupportedLanguages.En ? 'en' : 'zh'] ?? '';

/**
 * `||` also skips an empty Chinese name, so such a bank falls back to `name`. "N/A" appears only
 * when the rule has no bank at all.
 */
const bankNameOf = ({ fromBank }: FundsPullRule, locale: SupportedLanguages) =>
  fromBank ? (locale !== SupportedLanguages.En && fromBank.nameTC) || fromBank.name : 'N/A';

/** The other side of a rule and its amount: what a person looks for in a list. */
export type RuleHeadline = { name: string; amount: string };

/**
 * Without a prefix the template yields " 80.00 HKD"; `trim` takes off that leading space.
 */
export const getPaymentHeadline = (
  rule: PaymentRule,
  t: TranslationFunction,
  isAmountHidden = false,
): RuleHeadline => ({
  name: rule.toCustomerName ?? '',
  amount: `${getUnfixedPrefix(rule, t)} ${moneyText(rule, isAmountHidden)}`.trim(),
});

export const getBillPaymentHeadline = (
  rule: BillPaymentRule,
  locale: SupportedLanguages,
  isAmountHidden = false,
): RuleHeadline => ({
  name: merchantNameOf(rule, locale),
  amount: moneyText(rule, isAmountHidden),
});

export const getFundsPullHeadline = (
  rule: FundsPullRule,
  locale: SupportedLanguages,
  isAmountHidden = false,
): RuleHeadline => ({
  name: bankNameOf(rule, locale),
  amount: moneyText(rule, isAmountHidden),
});

/**
 * For a normal payment any frequency means recurring. The other types have three outcomes: ADHOC,
 * another frequency, or none.
 */
export function getPaymentTitleTS({ ruleType, frequency }: Pick<PaymentRule, 'ruleType' | 'frequency'>): TextKey {
  if (ruleType === NORMAL_PAYMENT) {
    return frequency ? 'payment.rules.recurringPayment.title' : 'payment.rules.upcomingPayment.title';
  }
  // Must come before the plain frequency check: ADHOC is a frequency too and would otherwise be
  // titled as recurring.
  if (frequency === Frequency.ADHOC) return 'payment.rules.payment.adhoc.title';
  return frequency ? 'payment.rules.payment.recurring.title' : 'payment.rules.payment.scheduled.title';
}

export function getBillPaymentTitleTS({ scheduleDetails }: BillPaymentRule): TextKey {
  return scheduleDetails?.recurringDetails?.frequency
    ? 'payment.rules.billPayment.recurring.title'
    : 'payment.rules.billPayment.scheduled.title';
}

/**
 * Picks the text key by what the rule has, then fills it. Direct debits choose by frequency alone;
 * transfers choose by frequency and then by date, so a monthly one reads "Monthly from 31 Jan 2030
 * · Trip" with a date and "Monthly · Trip" without.
 */
export function getPaymentDescription(rule: PaymentRule, t: TranslationFunction, isAmountHidden = false): string {
  const amount = moneyText(rule, isAmountHidden);
  const frequency = getFrequencyText(t, rule.frequency);
  const accountName = nameOf(t, rule.fromAccount);
  const toName = rule.toCustomerName ?? '';

  // Direct debits return here, so a missing start date is neither logged nor reflected in their
  // wording.
  if (rule.ruleType !== NORMAL_PAYMENT) {
    const key = 'payment.rules.billPayment.summaryDescription';
    // Without a frequency, the suffix leads to "From Trip" in place of a line that would open with
    // an empty frequency.
    return t(frequency ? key : `${key}.unscheduled`, {
      amountWithCurrency: amount,
      fromAccount: accountName,
      merchantName: toName,
      unfixedAmountPrefix: getUnfixedPrefix(rule, t),
      frequency,
    });
  }
  // A missing date is only reported; the undated wording below still gives a usable line.
  if (!rule.startDate) {
    // Names, accounts and amounts stay out of the remote log.
    Logger.info(
      'No start date provided for this payment rule',
      { frequency: rule.frequency, status: rule.status },
      { squad: Squad.PAYMENTS, journey: Journey.PAYMENT },
    );
  }
  const key = frequency ? 'payment.rules.recurringPayment.description' : 'payment.rules.upcomingPayment.description';
  const date = dayText(rule.startDate);
  // Each of the two keys needs an `.undated` twin in texts.ts, since the suffix is added here.
  return t(date ? key : `${key}.undated`, { amountWithCurrency: amount, accountName, toName, frequency, date });
}

export function getBillPaymentDescription(
  rule: BillPaymentRule,
  t: TranslationFunction,
  locale: SupportedLanguages,
  isAmountHidden = false,
): string {
  // The empty object lets a rule without schedule details be unpacked; it then takes the scheduled
  // wording with an empty date.
  const { recurringDetails, scheduleStartDate } = rule.scheduleDetails ?? {};
  return t(
    recurringDetails
      ? 'payment.rules.billPayment.recurring.description'
      : 'payment.rules.billPayment.scheduled.description',
    {
      amountWithCurrency: moneyText(rule, isAmountHidden),
      accountName: nameOf(t, rule.fromAccount),
      toName: merchantNameOf(rule, locale),
      frequency: getFrequencyText(t, recurringDetails?.frequency),
      date: dayText(scheduleStartDate),
    },
  );
}

/**
 * `now` can be passed in so that a caller with its own clock decides when a pull counts as
 * started.
 */
export function getFundsPullDescription(
  rule: FundsPullRule,
  t: TranslationFunction,
  locale: SupportedLanguages,
  isAmountHidden = false,
  now = Date.now(),
): string {
  const { frequency, startDate } = rule;
  const values = {
    amountWithCurrency: moneyText(rule, isAmountHidden),
    fromBankName: bankNameOf(rule, locale),
    toAccountName: nameOf(t, rule.toAccount),
    nextTransactionDate: dayText(rule.nextTransactionDate),
  };
  // A single pull is dated by `nextTransactionDate`; its `startDate` plays no part.
  if (!frequency) return t('payment.rules.fundsPull.scheduled.description', values);

  // A pull without a start date counts as started. With a next date of 8 Jan 2999, a weekly pull
  // begun in 2020 reads "Weekly, next on 8 Jan 2999", while one starting on 1 Jan 2999 reads
  // "Weekly from 1 Jan 2999".
  return t(
    startDate && isFuture(startDate, now)
      ? 'payment.rules.fundsPull.recurring.notYetStarted.description'
      : 'payment.rules.fundsPull.recurring.hasStarted.description',
    {
      ...values,
      frequency: t('payment.rules.frequency.unit', { frequency: getFrequencyText(t, frequency) }),
      startDate: dayText(startDate),
    },
  );
}
