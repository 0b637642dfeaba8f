import { StepNote } from '#/components/flowController/StepNote';
import { useTranslation } from '#/core/texts/useTranslation';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { describeBorrowing } from './describeBorrowing';

/** Stands right above the button that pays, where nothing can scroll it out of sight. */
export function BorrowingNote({ data }: { data: PaymentData }) {
  const borrowing = describeBorrowing(useTranslation(), data);
  if (!borrowing) return null;
  return <StepNote isVisible type={borrowing.hasFee ? 'yellow' : 'blue'} description={borrowing.text} />;
}
