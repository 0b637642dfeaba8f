import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import { ConfirmationHeadline } from '#/domain/payments/transfers/confirmation/ConfirmationHeadline';
import { TransferSheet } from '#/domain/payments/transfers/confirmation/TransferSheet';
import type { CrossBorderData } from '#/domain/remit/crossBorder/crossBorderSlice';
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
