import './texts';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { QueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { getMethodTitle, type RepaymentMethod } from './RepaymentMethods';
import type { EarlyRepaymentQuote } from './useEarlyRepaymentQuote';

type Props = {
  isVisible: boolean;
  isSubmitting: boolean;
  quote: QueryState<EarlyRepaymentQuote>;
  currency: CurrencyCode;
  /** Repaying a payment holiday early costs nothing but the one-time fee, if that is still to be paid. */
  hasPaymentHolidays?: boolean;
  method?: RepaymentMethod;
  onConfirm: () => void;
  onClose: () => void;
};

export const feeTitleOf = ({ hasPaymentHolidays }: { hasPaymentHolidays: boolean }) =>
  hasPaymentHolidays ? 'lending.earlyRepayment.oneTimeFee' : 'loanOnCard.earlyRepaymentSuccess.earlyRepaymentFee';

const CONSEQUENCES = {
  main: 'lending.earlyRepayment.confirm.description',
  credit: 'lending.earlyRepayment.confirm.onCredit',
} as const;

export function ConfirmRepaymentModal(props: Props) {
  const {
    isVisible,
    isSubmitting,
    quote,
    currency,
    hasPaymentHolidays = false,
    method = 'main',
    onConfirm,
    onClose,
  } = props;
  const t = useTranslation();
  const { data, isLoading, refetch } = quote;
  const isUnavailable = isVisible && !data && !isLoading;
  const money = (amount: number | undefined) => (amount === undefined ? '–' : amountWithCurrency(amount, currency));

  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={isVisible}
      isLoading={isSubmitting || isLoading}
      onClose={onClose}
      menuTitle={t('lending.earlyRepayment.confirm.title')}
      menuDescription={t(isUnavailable ? 'lending.earlyRepayment.confirm.unavailable' : CONSEQUENCES[method])}
      keyValues={[
        { keyTitle: t('lending.earlyRepayment.from'), value: t(getMethodTitle(method)) },
        { keyTitle: t('lending.earlyRepayment.remaining'), value: money(data?.remainingAmount) },
        { keyTitle: t(feeTitleOf({ hasPaymentHolidays })), value: money(data?.feeAmount) },
        { keyTitle: t('lending.earlyRepayment.total'), value: money(data?.totalAmount), valueFontType: 'H4BoldBlack' },
      ]}
      primaryButton={
        isUnavailable
          ? { label: t('common.tryAgain'), onPress: refetch }
          : { label: t('lending.earlyRepayment.confirm.button'), onPress: onConfirm }
      }
    />
  );
}
