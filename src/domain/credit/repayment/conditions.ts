import './texts';
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { amountWithCurrency } from '#/components/numbers/money';
import { roundToPrecision } from '#/components/numbers/rounding';
import { AmountType, StartDateType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import {
  type AmountCondition,
  type AmountOption,
  RecurringRepaymentOptions as Options,
  type WhenCondition,
} from './RecurringRepaymentOptions';
import type { RepaymentRuleFragment } from './repayment.generated';
import { getFigure, type RepaymentFigures } from './repaymentFigures';

export const AMOUNT_LABELS = {
  MINIMUM_PAYMENT: 'lending.statement.minimumPayment.label',
  STATEMENT_BALANCE: 'lending.statementDetail.accountSummary.statementBalance',
  OUTSTANDING_BALANCE: 'lending.credit.outstandingBalance',
  CURRENT_AMOUNT_DUE: 'lending.statementDetail.accountSummary.remainingStatement',
  A_SPECIFIC_AMOUNT: 'lending.credit.addRecurringRepaymentRule.aSpecificAmount',
} as const satisfies Record<AmountOption, TextKey>;

const AMOUNT_OPTIONS: Record<AmountType, AmountOption> = {
  [AmountType.MinimumAmountDue]: Options.MINIMUM_PAYMENT,
  [AmountType.StatementBalance]: Options.STATEMENT_BALANCE,
  [AmountType.OutstandingBalance]: Options.OUTSTANDING_BALANCE,
  [AmountType.CustomAmount]: Options.A_SPECIFIC_AMOUNT,
};

export const getAmountOption = (amountType: AmountType) => AMOUNT_OPTIONS[amountType];

export const getAmountType = (condition: AmountCondition | undefined): AmountType =>
  Object.values(AmountType).find((type) => AMOUNT_OPTIONS[type] === condition?.type) ?? AmountType.CustomAmount;

export const getStartDateType = ({ type }: WhenCondition): StartDateType =>
  type === Options.PAYMENT_DUE_DATE ? StartDateType.PaymentDueDate : StartDateType.SpecificDate;

export const isInstantPayment = (condition: WhenCondition | undefined) => condition?.type === Options.TODAY;

export function getAmountDisplayName(
  {
    amountCondition,
    whenCondition,
    currency,
  }: { amountCondition: AmountCondition; whenCondition?: WhenCondition; currency: string },
  t: TranslationFunction,
): string {
  return isInstantPayment(whenCondition) || amountCondition.type === Options.A_SPECIFIC_AMOUNT
    ? amountWithCurrency(roundToPrecision(amountCondition.count, 2), currency)
    : t(AMOUNT_LABELS[amountCondition.type]);
}

export function toAmountCondition(
  type: AmountOption,
  figures: RepaymentFigures,
  t: TranslationFunction,
): AmountCondition {
  const count = getFigure(type, figures);
  return count === undefined
    ? { type, count: 0, title: t('accounts.recurringSweepSetting.amount') }
    : { type, count, title: inHkd(count) };
}

export const whenNow = (t: TranslationFunction): WhenCondition => ({
  type: Options.TODAY,
  date: new Date().toISOString(),
  title: t('lending.credit.payment.field.when'),
});

export const whenDue = (
  paymentDueDate = new Date().toISOString(),
  dates: DateLocaliser = Dayjsi18n,
): WhenCondition => ({
  type: Options.PAYMENT_DUE_DATE,
  date: paymentDueDate,
  title: formatStatementDate(paymentDueDate, dates),
});

export const whenOn = (date: string, t: TranslationFunction): WhenCondition => ({
  type: Options.A_SPECIFIC_DATE,
  date,
  title: t('lending.credit.payment.field.when'),
});

export function patchAmountCondition(
  { rule }: { rule: RepaymentRuleFragment },
  t: TranslationFunction,
  currency: string,
): AmountCondition {
  const type = getAmountOption(rule.amountType);
  const isTyped = type === Options.A_SPECIFIC_AMOUNT;
  return {
    type,
    count: rule.amount,
    title: isTyped ? t(AMOUNT_LABELS[type]) : amountWithCurrency(rule.amount, currency),
  };
}

/** A rule that has begun goes on from its next run. */
export const getWhenConditionStartDate = (repaymentRule: RepaymentRuleFragment) =>
  repaymentRule.nextRunDate ?? repaymentRule.startDate;

export function patchWhenCondition(rule: RepaymentRuleFragment, t: TranslationFunction): WhenCondition {
  const date = getWhenConditionStartDate(rule);
  return rule.startDateType === StartDateType.PaymentDueDate ? whenDue(date) : whenOn(date, t);
}
