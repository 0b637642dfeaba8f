import './texts';
import { Decimal } from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import type { TransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import type { CrossBorderData } from '#/domain/remit/crossBorder/crossBorderSlice';
import { openOverseaLimit } from '#/domain/remit/gate/remitLimits';
import { toOverseaLimits } from '#/domain/remit/gate/useOverseaTransactionLimits';
import { toLimitAmount } from '../../transfer/useRemitInputError';
import { type AmountCheckCode, type BoundedLimits, checkOverseaLimits, checkPayeeLimits } from './amountChecks';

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

/** The oversea check runs only once the payee check has passed. */
export function useValidateInputAmount(
  data: CrossBorderData,
  limits: TransactionLimits,
  onUpdateLimitSuccess: () => void,
) {
  const t = useTranslation();
  const isLater = data.dateToTransfer !== undefined;
  const amountToTransfer = toLimitAmount(
    data.amount,
    limits.hkdRates.find(({ currency }) => currency === data.currency)?.rate,
  );
  // What is spent today says nothing about a later day.
  const onItsDay = (record: BoundedLimits) => (isLater ? { ...record, spent: 0 } : record);
  const [payeeLimits, overseaLimits] = [onItsDay(limits.nonRegisteredPayeeLimits), onItsDay(toOverseaLimits(limits))];
  const payee = { isSaved: Boolean(data.payee.id), isRegistered: data.isRegisteredPayee ?? false };
  const payeeCode = checkPayeeLimits(amountToTransfer, payeeLimits, payee);
  const code = payeeCode ?? checkOverseaLimits(amountToTransfer, overseaLimits);
  if (!code) return {};

  const kind = MESSAGES[code];
  const { dailyLimit, spent } = payeeCode ? payeeLimits : overseaLimits;
  const navigateToRaiseDailyLimit = () =>
    payeeCode
      ? openTransferLimits({ amountToTransfer, isLater, isRegisteredPayee: false, onUpdateLimitSuccess })
      : openOverseaLimit(amountToTransfer);
  return {
    errorMessage: t(`payment.crossBorder.limit.${kind}`, {
      left: amountWithCurrency(Decimal.max(Decimal.sub(dailyLimit, spent), 0).toNumber(), 'HKD'),
    }),
    navigateToRaiseDailyLimit: kind === 'daily' || kind === 'overseaDaily' ? navigateToRaiseDailyLimit : undefined,
  };
}
