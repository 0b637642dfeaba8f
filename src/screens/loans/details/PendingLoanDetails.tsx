import './texts';
import '../borrowings/texts';
import { LoanStatusV2 } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { type PillProps, PillType } from '#/designKit/pill/Pill';
import { ApplicationActions } from './ApplicationActions';
import { LoanNote, LoanPage } from './LoanPage';
import { LoanTerms } from './LoanTerms';
import type { Loan } from './WithLoan';

const NOTES: Partial<Record<LoanStatusV2, TextKey>> = {
  VERIFY: 'loanOnCard.details.pending.verify',
  PENDING_TRANSACTION_SETTLED: 'loanOnCard.details.pending.settlement',
  REJECTED: 'loanOnCard.details.rejected.note',
};

const WAITING: readonly LoanStatusV2[] = [LoanStatusV2.Verify, LoanStatusV2.PendingTransactionSettled];

/** Also for an application that ends while its page is open. */
export function PendingLoanDetails({ loan }: { loan: Loan }) {
  const t = useTranslation();
  const isEnglish = useLocale() === SupportedLanguages.En;
  const { rejectionNote } = loan;
  const pill: PillProps =
    loan.statusV2 === LoanStatusV2.Rejected
      ? { type: PillType.SUPPORTING, text: t('loanOnCard.details.rejected.pill') }
      : { type: PillType.PROGRESS, text: t('lending.loanAccountListItem.pendingPill') };

  return (
    <LoanPage
      loan={loan}
      amount={loan.principalAmount}
      amountDescription={t('loanOnCard.details.pending.amount')}
      pill={pill}
    >
      <LoanNote>
        {rejectionNote?.[isEnglish ? 'en' : 'zh'] ?? t(NOTES[loan.statusV2] ?? 'loanOnCard.details.pending.note')}
      </LoanNote>
      {WAITING.includes(loan.statusV2) && <ApplicationActions loan={loan} />}
      <LoanTerms loan={loan} />
    </LoanPage>
  );
}
