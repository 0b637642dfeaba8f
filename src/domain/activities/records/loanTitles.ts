import './texts';
import { ActivityLoanType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';

type LoanType = ActivityLoanType | null | undefined;

const named = (loanName: string, label: string) => (loanName ? `${loanName} - ${label}` : label);

export function useLoCDisbursementTransactionTitle(loanName: string, loanType: LoanType): string {
  const t = useTranslation();
  if (loanType === ActivityLoanType.DebtReliefPlan) return t('transactions.activityList.LoCDisburstment.drp.title');
  return loanType === ActivityLoanType.SplitStatement
    ? t('transactions.activityList.LoCDisbursement.splitStatement.title', { loanName })
    : named(loanName, t('transactions.activityList.LoCDisbursement.title'));
}

const INSTALMENT_LABELS: Partial<Record<ActivityLoanType, TextKey>> = {
  SPLIT_PURCHASE: 'transactions.activityDetail.splitPurchase',
  CASH_LOAN: 'transactions.activityList.LoCDisbursement.title',
  BALANCE_TRANSFER: 'transactions.activityList.balanceTransfer.title',
  MERCHANT_INSTALMENT: 'transactions.activityDetail.merchantInstalment',
};

export function useLoCInstalmentChargingTransactionTitle(loanName: string, loanType: LoanType): string {
  const t = useTranslation();
  if (loanType === ActivityLoanType.SplitStatement) {
    return t('transactions.activityList.instalment.splitStatement.title', { loanName });
  }
  const label = loanType && INSTALMENT_LABELS[loanType];
  return label ? named(loanName, t(label)) : loanName || t('transactions.activityList.LoCDisbursement.title');
}

const CLOSED_TITLES: Partial<Record<ActivityLoanType, TextKey>> = {
  SPLIT_PURCHASE: 'transactions.activityList.splitPurchaseClosed',
  CASH_LOAN: 'transactions.activityList.cashLoanClosed',
  BALANCE_TRANSFER: 'transactions.activityList.balanceTransferClosed',
  MERCHANT_INSTALMENT: 'transactions.activityList.merchantInstalmentClosed',
  SPLIT_STATEMENT: 'transactions.activityList.splitStatementClosed',
};

export function useLoCTransactionClosedTitle(loanName: string, loanType: LoanType): string {
  const t = useTranslation();
  const key = loanType && CLOSED_TITLES[loanType];
  return key ? t(key, { loanName }) : loanName || t('transactions.activityList.LoCDisbursement.title');
}
