import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedBank } from '#/screens/payments/payees/banks/paymentBanks';
import { ConfirmationHeadline } from '#/screens/payments/transfer/confirmation/ConfirmationHeadline';
import { TransferSheet } from '#/screens/payments/transfer/confirmation/TransferSheet';
import type { CrossBorderData } from '#/store/crossBorder/crossBorderSlice';
import { usePaymentKeyValues } from './usePaymentKeyValues';

type Props = {
  data: CrossBorderData;
  banks: readonly NamedBank[];
  isVisible: boolean;
  isLoading: boolean;
  onConfirm: () => void;
  onClose: () => void;
};

export function CrossBorderConfirmMenuModal({ data, banks, ...sheet }: Props) {
  const t = useTranslation();
  const keyValues = usePaymentKeyValues(data, banks);
  return (
    <TransferSheet
      {...sheet}
      isLater={data.dateToTransfer !== undefined}
      isSuspicious={data.isSuspicious}
      headline={
        <ConfirmationHeadline amount={data.amount} currency={data.currency} kind={t('payment.crossBorder.kind')} />
      }
      keyValues={keyValues}
    />
  );
}
