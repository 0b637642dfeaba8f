/*
 * Builds the rows that a customer reads before confirming a payment: the parties, the fees,
 * merchant details, the schedule and the message, in that order. Each builder writes a condition
 * in front of a row and hands the list to presentRows, so a row that does not apply arrives there
 * as a falsy value. getPaymentKeyValues joins the groups. The schedule rows are split in two, so
 * that other kinds of instruction can use getScheduleRows without the row that says "now".
 */
import '#/domain/bills/merchants/texts';
import '#/domain/payments/transfers/schedule/texts';
import './texts';
import { Decimal } from 'decimal.js';
import { LocalizedCalendarFormat } from '#/components/calendar/calendarSpec';
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { Payee } from '#/domain/payments/payees/model/Payee';
import { isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import {
  ConfirmationKeyTitles,
  type ConfirmationRow,
  presentRows,
} from '#/domain/payments/transfers/confirmation/confirmationRows';
import { getCreditUsageStatus } from '#/domain/payments/transfers/creditUsageStatus';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import type { Schedule } from '#/domain/payments/transfers/schedule/schedule';
import { getFrequencyLabel, getRecurringEndConditionLabel } from '#/domain/payments/transfers/schedule/scheduleTexts';
import {
  getAmountToSend,
  getLaisee,
  getMerchantFee,
  getPaymentFee,
} from '#/domain/payments/transfers/submission/paymentOrder';
import { getShownPayeeName } from '../details/describePayee';

/**
 * Shows one address at most, on a second line: the first that is present of email, FPS id and
 * phone number, so a payee with both an email and a phone number is shown with the email. Without
 * a name the account holder stands in, and without either the first line is empty.
 */
export function getPaymentTo(t: TranslationFunction, { name, account, email, fpsId, phoneNumber }: Payee): string {
  const address =
    (email && t('payment.confirmMenu.email', { email })) ||
    (fpsId && t('payment.confirmMenu.fpsId', { fpsId })) ||
    (phoneNumber &&
      t('payment.confirmMenu.phoneNumber', { phone: formatPhoneNumber(phoneNumber.countryCode, phoneNumber.number) }));
  const firstLine = name || account?.accountHolderName || '';
  return address ? `${firstLine}\n${address}` : firstLine;
}

/** To whom, at which bank, and from which account. */
export function getPartyRows(t: TranslationFunction, data: PaymentData, bankLabel?: string): ConfirmationRow[] {
  const { payee, fromAccount } = data;
  // Used twice: it replaces the payee's own name in the first row, and it decides whether the
  // holder gets a row. "ABC Ltd (rent)" already contains the holder "ABC Ltd", so none is added;
  // the comparison minds upper and lower case.
  const name = getShownPayeeName(data);
  const to = getPaymentTo(t, { ...payee, name });
  const { accountNumber, accountHolderName: holder } = payee.account ?? {};
  return presentRows([
    { keyTitle: t(ConfirmationKeyTitles.TO), value: to, multipleLines: true },
    bankLabel && { keyTitle: t(ConfirmationKeyTitles.BANK), value: bankLabel, multipleLines: true },
    accountNumber && { keyTitle: t(ConfirmationKeyTitles.ACCOUNT_NUMBER), value: accountNumber },
    holder &&
      !name.includes(holder) && {
        keyTitle: t(ConfirmationKeyTitles.ACCOUNT_HOLDER_NAME),
        value: holder,
        multipleLines: true,
      },
    fromAccount && { keyTitle: t(ConfirmationKeyTitles.FROM), value: getAccountName(t, fromAccount, data.currency) },
  ]);
}

/** When and how often, for every kind of instruction. There is no row for a day that is not set. */
export function getScheduleRows(
  t: TranslationFunction,
  dates: DateLocaliser,
  { dateToTransfer, frequency, recurringEndCondition }: Omit<Schedule, 'frequency'> & { frequency?: string | null },
): ConfirmationRow[] {
  // The frequency may be null or missing, and then its end has no row either. An end condition
  // means nothing for a single payment.
  return presentRows([
    dateToTransfer && {
      keyTitle: t(ConfirmationKeyTitles.WHEN),
      // Not "Now" after midnight: what has a day is sent by the bank, in its own time.
      value: dates.getCalendarDate(dateToTransfer, LocalizedCalendarFormat.SubAccountGoal),
    },
    frequency && { keyTitle: t(ConfirmationKeyTitles.FREQUENCY), value: getFrequencyLabel(t, frequency) },
    frequency && {
      keyTitle: t(ConfirmationKeyTitles.RECURRING_END),
      value: getRecurringEndConditionLabel(t, recurringEndCondition),
    },
  ]);
}

/** With the day in any case: a payment that has none is made now. */
export const getWhenRows = (t: TranslationFunction, dates: DateLocaliser, schedule: Schedule): ConfirmationRow[] => [
  ...presentRows([
    !schedule.dateToTransfer && { keyTitle: t(ConfirmationKeyTitles.WHEN), value: t('payment.schedule.now') },
  ]),
  ...getScheduleRows(t, dates, schedule),
];

/**
 * Without credit the title is fixed. On credit it tells how the fee came about: at a rate of 0.01
 * with a least fee of 5, charging 300 would give 3, so the fee is 5 and the title uses the wording
 * for the least fee. Charging 1000 gives 10, and the title shows the rate as a percentage.
 */
export function getFeeTitle(t: TranslationFunction, data: PaymentData, fee: number): string {
  const { fromAccount, fpsUsageAndStatus: usage } = data;
  if (!isCreditAccount(fromAccount)) return t('payment.transferFields.rtgsFee');
  const isLeast = fee === usage?.fixedFee;
  return t('payment.transferFields.fee', {
    chargeRate: isLeast ? t('payment.transferFields.fee.least') : floatToPercent(usage?.chargeRate),
  });
}

export function getMerchantRows(t: TranslationFunction, data: PaymentData): ConfirmationRow[] {
  if (!data.isMerchantParticipant) return [];
  // Trimmed before the test, so a value of nothing but spaces counts as absent.
  const [billNumber, reference] = [data.billNumber?.trim(), data.merchantReference?.trim()];
  return presentRows([
    billNumber && { keyTitle: t('payment.transferFields.billNumber'), value: billNumber, multipleLines: true },
    reference && { keyTitle: t('payment.transferFields.merchantReference'), value: reference, multipleLines: true },
  ]);
}

export function getMessageRows(t: TranslationFunction, data: PaymentData): ConfirmationRow[] {
  // The message of a laisee wins even when it is empty, since ?? falls back only on null or
  // undefined. An empty one therefore gives no row, whatever the description holds.
  const value = (getLaisee(data)?.message ?? data.description).trim();
  return presentRows([value && { keyTitle: t(ConfirmationKeyTitles.DESCRIPTION), value, multipleLines: true }]);
}

/** On credit, the fee of another day depends on how much of that month's allowance is left. */
export function getFeeRows(t: TranslationFunction, data: PaymentData): ConfirmationRow[] {
  const money = (figure: number) => amountWithCurrency(figure, data.currency);
  const amount = getAmountToSend(data);
  // A dated payment on credit gets 0 here, which leaves out both the fee and the total; the range
  // further down takes their place. A fee that getPaymentFee does not give counts as 0 too.
  const fee = data.dateToTransfer && isCreditAccount(data.fromAccount) ? 0 : (getPaymentFee(data) ?? 0);
  // The two ends of the range, with the whole monthly allowance and with none of it. For 12,000 at
  // a rate of 0.01, an allowance of 10,000 and a least fee of 5, they are 20 and 120.
  const { minFee, maxFee } = getCreditUsageStatus(data.fpsUsageAndStatus, amount);
  // A repeating payment on credit without a set day can show both: the fee and total of the
  // payment made now, and the range for those that follow.
  const hasLaterFees = isCreditAccount(data.fromAccount) && Boolean(data.dateToTransfer || data.frequency);
  const merchantFee = getMerchantFee(data);

  // The total is the amount to send plus the transfer fee, added as decimals so that cents stay
  // exact. The range shrinks to a single figure when both ends are equal.
  return presentRows([
    merchantFee && { keyTitle: t('payment.transferFields.merchantFee'), value: money(merchantFee) },
    fee && { keyTitle: getFeeTitle(t, data, fee), value: money(fee) },
    fee && { keyTitle: t('payment.transferFields.total'), value: money(Decimal.add(amount, fee).toNumber()) },
    hasLaterFees && {
      keyTitle: t('payment.transferFields.laterFee'),
      value: minFee === maxFee ? money(maxFee) : `${money(minFee)} – ${money(maxFee)}`,
      multipleLines: true,
    },
  ]);
}

/** What the customer confirms, besides the amount. */
export const getPaymentKeyValues = (
  t: TranslationFunction,
  dates: DateLocaliser,
  data: PaymentData,
  bankLabel?: string,
) => [
  ...getPartyRows(t, data, bankLabel),
  ...getFeeRows(t, data),
  ...getMerchantRows(t, data),
  ...getWhenRows(t, dates, data),
  ...getMessageRows(t, data),
];
