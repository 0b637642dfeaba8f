import { Decimal } from 'decimal.js';
import type { Day } from '#/components/dates/hongKongTime';
import {
  PaymentCurrency,
  PaymentExecutePaymentRequestPurposeEnum,
  type PaymentInput,
  type UnionPayPaymentInput,
} from '#/core/graphql/schema.generated';
import { payeeToIdentifier } from '../../payees/model/identifiers';
import { isCreditAccount } from '../account/sourceAccounts';
import { getCreditUsageStatus } from '../creditUsageStatus';
import type { PaymentData } from '../PaymentData';
import { TransitionTypes } from '../paymentFlow';
import { RecurringEndOptions } from '../RecurringEndOptions';
import { isKivPayee } from '../rail/railGates';
import type { Schedule } from '../schedule/schedule';

type PaymentOperation = 'makePayment' | 'executeFpsPayment' | 'executeRtgsPayment';
export type PaymentOrder = {
  operation: PaymentOperation;
  input: Omit<PaymentInput, 'requestId' | 'isAnother'>;
  payeeKey?: string;
  /** With it, the payment goes to the merchant of a UnionPay code. */
  unionPay?: Pick<UnionPayPaymentInput, 'qrInfo' | 'quoteId' | 'orderAmount' | 'tipAmount'>;
};

export const getPaymentPurpose = (transition: PaymentData['selectedEvent']) =>
  transition === TransitionTypes.CHOOSE_LAISEE ? PaymentExecutePaymentRequestPurposeEnum.Elaisee : undefined;

export const getLaisee = ({ selectedEvent, laisee }: PaymentData) =>
  getPaymentPurpose(selectedEvent) ? laisee : undefined;

export const getCoverKey = ({ coverId, isPair }: { coverId: string; isPair: boolean }) =>
  coverId + (isPair ? 'Pair' : '');

export const readCoverKey = (coverKey: string) => ({
  coverId: coverKey.replace(/Pair$/, ''),
  isPair: coverKey.endsWith('Pair'),
});

export const convertAmountForPairLaisee = (isPaired: boolean, amount = 0): number =>
  Decimal.mul(amount, isPaired ? 2 : 1).toNumber();

export function getMerchantFee({ amount, merchantFee }: PaymentData): number {
  if (!amount || !merchantFee) return 0;
  return Decimal.mul(amount, merchantFee.percentage).div(100).plus(merchantFee.fixed).toDecimalPlaces(2).toNumber();
}

/** The one figure that checks, fee, confirmation and order go by. */
export const getAmountToSend = (data: PaymentData): number =>
  Decimal.add(
    convertAmountForPairLaisee(getLaisee(data)?.isPair ?? false, data.amount),
    getMerchantFee(data),
  ).toNumber();

/** Dollars to a customer of this bank do not leave it. */
export const goesByRtgs = (data: PaymentData): boolean => data.currency === PaymentCurrency.Usd && !isKivPayee(data);

/** Nothing while the bank has not named the fee for this amount. */
export function getPaymentFee(data: PaymentData): number | undefined {
  if (goesByRtgs(data)) return data.rtgsFeeAmount;
  if (!isCreditAccount(data.fromAccount)) return 0;
  return getCreditUsageStatus(data.fpsUsageAndStatus, getAmountToSend(data)).fee;
}

export function getPaymentOperation(data: PaymentData, enablePaymentV5: boolean): PaymentOperation {
  if (data.currency === PaymentCurrency.Usd) return 'executeRtgsPayment';
  const isNow = !data.dateToTransfer && !data.frequency;
  return isKivPayee(data) || (enablePaymentV5 && isNow) ? 'makePayment' : 'executeFpsPayment';
}

export function getSchedule({ dateToTransfer, frequency, recurringEndCondition }: Schedule, today: Day) {
  if (!frequency) return dateToTransfer ? { startDate: dateToTransfer } : undefined;
  const { type, date, count } = recurringEndCondition ?? {};
  return {
    startDate: dateToTransfer ?? today,
    frequency,
    endDate: type === RecurringEndOptions.END_DATE ? date : undefined,
    numberOfTransactions: type === RecurringEndOptions.NUMBER_OF_TRANSACTIONS ? count : undefined,
  };
}

/** Nothing while the account, the amount or the fee is missing. */
export function toPaymentInput(data: PaymentData, today: Day): PaymentOrder['input'] | undefined {
  const amount = getAmountToSend(data);
  const reviewedFee = getPaymentFee(data);
  if (!data.fromAccount || amount <= 0 || reviewedFee === undefined) return undefined;

  const laisee = getLaisee(data);
  const { isMerchantParticipant } = data;
  return {
    fromAccountId: data.fromAccount.id,
    identifier: payeeToIdentifier(data.payee),
    payeeId: data.payee.id || undefined,
    proxyLookupId: data.proxyLookupId || undefined,
    amount,
    currency: data.currency,
    reviewedFee,
    description: data.description.trim() || undefined,
    billNumber: (isMerchantParticipant && data.billNumber?.trim()) || undefined,
    merchantReference: (isMerchantParticipant && data.merchantReference?.trim()) || undefined,
    purpose: getPaymentPurpose(data.selectedEvent),
    laisee: laisee && { cover: getCoverKey(laisee), message: laisee.message },
    schedule: getSchedule(data, today),
  };
}

export function toUnionPayOrder({ upiPaymentData, upiOrder }: PaymentData): PaymentOrder['unionPay'] {
  if (!upiPaymentData || !upiOrder) return undefined;
  const { quoteId, orderAmount, tipAmount } = upiOrder;
  return { qrInfo: upiPaymentData.qrInfo, quoteId, orderAmount, tipAmount };
}
