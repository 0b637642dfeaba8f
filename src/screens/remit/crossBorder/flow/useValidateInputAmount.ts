/*
 * Tests an amount against the customer's local limits, those for the kind of payee and those for
 * sending abroad. It converts the amount with the Hong Kong dollar rate, works out what each limit
 * leaves, and lets `findReason` pick one reason where several limits are broken. The reason
 * selects both the message and whether the customer can raise a limit. An amount that fits gives
 * an empty object.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import type { LimitRecord, TransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import type { CrossBorderData } from '#/domain/remit/crossBorder/crossBorderSlice';
import { openOverseaLimit } from '#/domain/remit/gate/remitLimits';
import { toOverseaLimits } from '#/domain/remit/gate/useOverseaTransactionLimits';
import { toLimitAmount } from '../../transfer/useRemitInputError';
import { type AmountCheckCode, checkOverseaLimits, checkPayeeLimits } from './amountChecks';

/**
 * Folds the check codes into the endings of the message keys. `satisfies` makes the compiler
 * reject a missing code, and `as const` keeps the endings as literal types, so the key built from
 * them can be checked.
 */
const MESSAGES = {
  SPENT_EQUALS_MAX_LIMIT: 'max',
  AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_SAVED_PAYEE: 'max',
  AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_NON_REGISTERED_PAYEE: 'max',
  AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE: 'daily',
  SPENT_EXCEEDS_DAILY_LIMIT: 'daily',
  AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT: 'daily',
  SPENT_EQUALS_DAILY_LIMIT_NON_REGISTERED_PAYEE: 'daily',
  SPENT_EQUALS_OVER_SEA_MAX_LIMIT: 'overseaMax',
  AMOUNT_WITH_SPENT_EXCEEDS_OVER_SEA_MAX_LIMIT: 'overseaMax',
  SPENT_EXCEEDS_OVER_SEA_DAILY_LIMIT: 'overseaDaily',
  AMOUNT_EXCEEDS_REMAINING_OVER_SEA_DAILY_LIMIT: 'overseaDaily',
  SPENT_EQUALS_OVER_SEA_DAILY_LIMIT: 'overseaDaily',
} as const satisfies Record<AmountCheckCode, string>;

/**
 * Names the least that any limit leaves, so that this amount passes. Raising a limit is offered only where the bank
 * allows a payment of this size.
 */
export function useValidateInputAmount(
  data: Pick<CrossBorderData, 'amount' | 'currency' | 'dateToTransfer' | 'payee' | 'isRegisteredPayee'>,
  limits: TransactionLimits,
  onUpdateLimitSuccess: () => void,
) {
  const t = useTranslation();
  const isLater = data.dateToTransfer !== undefined;
  // If the currency is not in the list, the rate passed on is undefined.
  const amountToTransfer = toLimitAmount(
    data.amount,
    limits.hkdRates.find(({ currency }) => currency === data.currency)?.rate,
  );
  // What is spent today says nothing about a later day.
  const onItsDay = <Limit extends LimitRecord>(record: Limit) => (isLater ? { ...record, spent: 0 } : record);
  // An unknown status counts as not registered, so the limits for such payees apply.
  const isRegistered = data.isRegisteredPayee ?? false;
  const [local, oversea] = [onItsDay(limits), onItsDay(toOverseaLimits(limits))];
  // A registered payee has no separate allowance: the local limits serve again, with their maximum
  // as the upper bound.
  const ofPayee = isRegistered ? { ...local, upperBound: local.maxLimit } : onItsDay(limits.nonRegisteredPayeeLimits);
  // A daily limit may lie below what is already spent. With a limit of 1,000 and 1,200 spent, this
  // gives 0 rather than -200.
  const leftOf = ({ dailyLimit, spent }: LimitRecord) => Decimal.max(Decimal.sub(dailyLimit, spent), 0);
  const leftLocally = Decimal.min(leftOf(local), leftOf(ofPayee));
  // If the local limits leave 5,000, those for the payee 2,000 and the overseas one 3,000, both
  // `leftLocally` and `left` are 2,000.
  const left = Decimal.min(leftLocally, leftOf(oversea));

  // The order of the tests sets the priority: a used-up maximum first, then the highest limits,
  // then the daily ones that can be raised.
  function findReason() {
    const isPayeeSpent = ofPayee.spent >= ofPayee.upperBound;
    // No smaller amount would help here, so the message suggests another day. For a later day
    // `spent` is 0, so this applies just where a maximum is itself 0.
    if (isPayeeSpent || local.spent >= local.maxLimit || oversea.spent >= oversea.maxLimit) return 'allSpent';
    const payee = { isSaved: Boolean(data.payee.id), isRegistered };
    const payeeCode = checkPayeeLimits(amountToTransfer, ofPayee, payee);
    const overseaCode = checkOverseaLimits(amountToTransfer, oversea);
    const overseaReason = overseaCode && MESSAGES[overseaCode];
    const total = Decimal.add(amountToTransfer, local.spent);
    // Passing the customer's local maximum gives the same reason as passing the overseas one,
    // because that message speaks of the highest daily limit without naming a kind of payee.
    if (overseaReason === 'overseaMax' || total.gt(local.maxLimit)) return 'overseaMax';
    // Their highest limit is no higher than the customer's own for all transfers.
    const isBelowCeiling = Decimal.add(amountToTransfer, ofPayee.spent).lte(ofPayee.upperBound);
    // This code maps to `max`, which offers no way to raise the limit. Say the payee maximum is
    // 1,000 and used up, the upper bound is 5,000 and the amount is 500: 1,500 is still within the
    // bound, so the reason becomes `daily` and raising is offered.
    if (payeeCode === 'SPENT_EQUALS_MAX_LIMIT' && ofPayee.maxLimit < ofPayee.upperBound && isBelowCeiling)
      return 'daily';
    if (payeeCode && MESSAGES[payeeCode] === 'max') return 'max';
    const isHeldLocally = payeeCode || total.gt(local.dailyLimit);
    // The message quotes `left`, so the reason must name the limit it comes from. If 3,000 is left
    // locally and 1,000 overseas, the overseas reason is given; on a tie, the local one is.
    return isHeldLocally && leftLocally.eq(left) ? 'daily' : overseaReason;
  }

  const reason = findReason();
  if (!reason) return {};
  // The entries are functions, so no limit screen opens until the caller runs one. An undefined
  // entry means there is nothing to raise.
  const raise = {
    daily: () =>
      openTransferLimits({ amountToTransfer, isLater, isRegisteredPayee: isRegistered, onUpdateLimitSuccess }),
    overseaDaily: () => openOverseaLimit({ amountToTransfer, isLater }),
    max: undefined,
    overseaMax: undefined,
    allSpent: undefined,
  };
  return {
    errorMessage: t(`payment.crossBorder.limit.${reason}`, { left: amountWithCurrency(left.toNumber(), 'HKD') }),
    navigateToRaiseDailyLimit: raise[reason],
  };
}
