/*
 * Turns a payment and the customer's limits into an error code, a message, a helper text and,
 * where it would help, a button for raising the limit. The amount is converted to Hong Kong
 * dollars for the limits, while the balance is compared in the payment's own currency.
 * getAmountError gives the code, and reasonOf may swap it for one whose message fits the case
 * better. The returned errorCode is the one before the swap, so callers must not expect it to
 * match the message.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import type { TransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { useGetCreatePayeeLockQuery } from '#/domain/payments/payees/payees.generated';
import { getUnionAccountBalance, isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { type AmountErrorCode, getAmountError, getHighestRemaining, getRemainingLimit } from './getAmountError';

type Payment = {
  amount: number;
  currency: PaymentCurrency;
  fee?: number;
  fromAccount: SourceAccount | undefined;
  isRegisteredPayee?: boolean;
  isSavedPayee?: boolean;
  limits: TransactionLimits;
  /** Today's balance and what was sent today say nothing about another day. */
  isLater?: boolean;
  onUpdateLimitSuccess?: () => void;
};

/**
 * Both records keep their own count of what was sent, so both are reset, in a copy that leaves the
 * given limits untouched.
 */
const withNothingSpent = (limits: TransactionLimits): TransactionLimits => ({
  ...limits,
  spent: 0,
  nonRegisteredPayeeLimits: { ...limits.nonRegisteredPayeeLimits, spent: 0 },
});

/** Holds an amount against its account and the limits. Where a higher limit would help, there is a button for it. */
export function useValidatePaymentAmount(payment: Payment) {
  const t = useTranslation();
  const { amount, currency, fee = 0, fromAccount, isLater = false, onUpdateLimitSuccess } = payment;
  const { isRegisteredPayee = false, isSavedPayee = false } = payment;
  const limits = isLater ? withNothingSpent(payment.limits) : payment.limits;
  const forStrangers = limits.nonRegisteredPayeeLimits;
  const rate = limits.hkdRates.find((entry) => entry.currency === currency)?.rate ?? 1;
  // At a rate of 7.8, an amount of 100 counts as 780 against the limits. Half a cent rounds up.
  const amountInHkd = Decimal.mul(amount, rate).toDecimalPlaces(2, Decimal.ROUND_HALF_UP).toNumber();
  // With no account chosen the balance is 0, so a positive amount is too much unless the payment
  // is for later.
  const balance = fromAccount ? getUnionAccountBalance(fromAccount, currency) : 0;

  const errorCode = getAmountError({
    amountInHkd,
    fee,
    isCreditAccount: isCreditAccount(fromAccount),
    exceedsSource: !isLater && Decimal.add(amount, fee).gt(balance),
    isRegisteredPayee,
    isSavedPayee,
    limits,
  });

  const inHkd = (figure: number) => amountWithCurrency(figure, PaymentCurrency.Hkd);
  const figures = {
    balance: amountWithCurrency(balance, currency),
    fee: amountWithCurrency(fee, currency),
    remaining: inHkd(getRemainingLimit(limits, isRegisteredPayee)),
    max: inHkd(
      isRegisteredPayee || errorCode === 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT'
        ? limits.maxLimit
        : forStrangers.upperBound,
    ),
  };
  // The second figure is the smaller of two remainders, so equality means that the general limit
  // is the one that binds: with 10,000 left in general and 20,000 for non-registered payees, both
  // calls give 10,000.
  const isHeldByDailyLimit = getRemainingLimit(limits, true) === getRemainingLimit(limits, false);
  // True where raising limits could make room: the daily limit is still below the payees'
  // upperBound, and the amount fits what the highest limits would leave.
  const isBelowCeiling =
    !isRegisteredPayee && limits.dailyLimit < forStrangers.upperBound && amountInHkd <= getHighestRemaining(limits);
  // Looks at the code from before reasonOf. The codes about the maximum get no button, except a
  // used-up one that is still below the ceiling.
  const canRaise = errorCode === 'SPENT_EQUALS_MAX_LIMIT' ? isBelowCeiling : errorCode?.includes('DAILY_LIMIT');
  /** The limit of non-registered payees says nothing about what others can still get today. */
  function reasonOf(code: AmountErrorCode): AmountErrorCode {
    if (code === 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT' && limits.spent >= limits.maxLimit)
      return 'SPENT_EQUALS_MAX_LIMIT';
    // Payments to others may have left less of the daily limit than there is for them.
    if (code === 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE' && isHeldByDailyLimit)
      return 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT';
    // Past this line, the limit of non-registered payees is used up while the general maximum
    // still has room.
    if (code !== 'SPENT_EQUALS_MAX_LIMIT' || isRegisteredPayee || limits.spent >= limits.maxLimit) return code;
    if (isBelowCeiling) return 'SPENT_EQUALS_DAILY_LIMIT_NON_REGISTERED_PAYEE';
    // Borrowed for its message, which says what is left and advises registration, the way to send
    // more to this payee.
    return `AMOUNT_EXCEEDS_MAX_LIMIT${isSavedPayee ? '_SAVED_PAYEE' : '_NON_REGISTERED_PAYEE'}`;
  }
  const reason = errorCode && reasonOf(errorCode);
  // Matches the reasons whose message tells the customer to register the payee. For other reasons
  // the lock does not matter and its query is skipped.
  const advisesRegistration = reason !== undefined && /MAX_LIMIT_(SAVED|NON_REGISTERED)_PAYEE$/.test(reason);
  const { data: lock } = useGetCreatePayeeLockQuery({ skip: !advisesRegistration });
  // Compared with false on purpose: while there is no data the result is undefined, and the
  // ordinary message is shown.
  const isLocked = advisesRegistration && lock?.getCreatePayeeLock.isThirdPartyPayeeRegistrationEnabled === false;
  const primaryButton: ButtonRecord = {
    label: t('payment.amount.raiseLimit'),
    // An amount of 0 is passed on as undefined, not as a figure to make room for.
    onPress: () =>
      openTransferLimits({
        amountToTransfer: amountInHkd || undefined,
        isLater,
        isRegisteredPayee,
        onUpdateLimitSuccess,
      }),
  };

  return {
    errorCode,
    errorMessage: reason && t(`payment.amount.error.${isLocked ? 'registrationLocked' : reason}`, figures),
    helperText: t(
      `payment.amount.${isLater ? 'dailyLimit' : 'remainingLimit'}${isRegisteredPayee || isHeldByDailyLimit ? '' : '.nonRegisteredPayee'}`,
      figures,
    ),
    primaryButton: canRaise ? primaryButton : undefined,
  };
}
