import { StepNote } from '#/components/flowController/StepNote';
import { useTranslation } from '#/core/texts/useTranslation';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { describeBorrowing } from './describeBorrowing';
import { useCreditFeeNotice } from './useCreditFeeNotice';

/** This month's terms of the credit account, which turn into a warning once the amount costs a fee. */
export function CreditFeeNote({ data }: { data: PaymentData }) {
  const notice = useCreditFeeNotice(data);
  const borrowing = describeBorrowing(useTranslation(), data);
  if (!borrowing?.hasFee) return <StepNote isVisible {...notice} />;

  return (
    <StepNote
      isVisible
      type="yellow"
      title={borrowing.text}
      description={`${notice.title}\n${notice.description}`}
      secondaryBtn={notice.secondaryBtn}
    />
  );
}
