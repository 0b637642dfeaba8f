/*
 * Lays out a payment for confirmation in a TransferSheet: a headline with the amount and kind, the
 * rows from getPaymentKeyValues, and a borrowing note as the footer. It keeps no payment state of
 * its own. Visibility, loading and the two callbacks go straight to the sheet through the rest
 * spread, and the component itself sends nothing.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { TransferSheet } from '#/domain/payments/transfers/confirmation/TransferSheet';
import '../details/texts';
import './texts';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationHeadline } from '#/domain/payments/transfers/confirmation/ConfirmationHeadline';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { isKivPayee } from '#/domain/payments/transfers/rail/railGates';
import {
  getAmountToSend,
  getCoverKey,
  getLaisee,
  goesByRtgs,
} from '#/domain/payments/transfers/submission/paymentOrder';
import { MenuModalLaiseeImage } from '../../laisee/choose/MenuModalLaiseeImage';
import { getPayeeBankLabel } from '../details/describePayee';
import { BorrowingNote } from '../fees/BorrowingNote';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { getPaymentKeyValues } from './paymentRows';

type Props = Pick<PaymentStepProps, 'banks'> & {
  data: PaymentData;
  isVisible: boolean;
  isLoading: boolean;
  onConfirm: () => void;
  onClose: () => void;
};

/**
 * The order matters: a laisee keeps its own kind whoever receives it, and the rail is looked at
 * only when isKivPayee is false. The result becomes the end of a 'payment.confirmMenu.kind.' key,
 * so a new kind needs a text as well.
 */
function getKind(data: PaymentData) {
  if (getLaisee(data)) return 'laisee';
  if (isKivPayee(data)) return 'kiv';
  return goesByRtgs(data) ? 'rtgs' : 'fps';
}

export function PaymentConfirmMenuModal({ data, banks, ...sheet }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const dates = useDayjsi18n();
  const laisee = getLaisee(data);
  return (
    <TransferSheet
      {...sheet}
      topElement={laisee && <MenuModalLaiseeImage imageKey={getCoverKey(laisee)} />}
      footerComponent={<BorrowingNote data={data} />}
      isLater={Boolean(data.dateToTransfer)}
      isSuspicious={data.isSuspicious}
      headline={
        <ConfirmationHeadline
          amount={getAmountToSend(data)}
          currency={data.currency}
          kind={t(`payment.confirmMenu.kind.${getKind(data)}`)}
        />
      }
      keyValues={getPaymentKeyValues(t, dates, data, getPayeeBankLabel(t, locale, banks, data))}
    />
  );
}
