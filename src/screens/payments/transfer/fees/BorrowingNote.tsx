import { useTranslation } from '#/core/texts/useTranslation';
import type { PaymentData } from '#/store/payments/PaymentData';
import { StepNote } from '../flow/StepNote';
import { describeBorrowing } from './describeBorrowing';

/** Stands right above the button that pays, where nothing can scroll it out of sight. */
export function BorrowingNote({ data }: { data: PaymentData }) {
  const borrowing = describeBorrowing(useTranslation(), data);
  if (!borrowing) return null;
  return <StepNote isVisible type={borrowing.hasFee ? 'yellow' : 'blue'} description={borrowing.text} />;
}
