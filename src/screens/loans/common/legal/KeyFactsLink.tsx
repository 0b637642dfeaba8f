/*
 * Shows a pill that opens the key facts of a loan type, or nothing while global_kfs_link is off.
 * The hooks run before the early return, so their order stays the same when the flag changes.
 */
import '../texts';
import { useIsGlobalFeatureFlagEnabled } from '#/core/flags/useIsGlobalFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanOnCardLegalScreens, type LoanType } from '#/domain/loans/loanTypes';
import { LoanPill } from '../LoanPill';
import { showLoanLegalDocument } from './showLoanLegalDocument';

export function KeyFactsLink({ loanType }: { loanType: LoanType }) {
  const t = useTranslation();
  if (!useIsGlobalFeatureFlagEnabled('global_kfs_link')) return null;
  const open = () => showLoanLegalDocument(LoanOnCardLegalScreens.KEY_FACT_STATEMENT, loanType);
  return <LoanPill text={t('loanOnCard.keyFactStatement')} onPress={open} />;
}
