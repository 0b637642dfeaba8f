import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { LoanProductType } from '#/domain/credit/lendingTypes';
import { LoanType } from '#/domain/loans/loanTypes';
import './texts';

export function WaitingPage({ button, ...header }: { title: string; description: string; button: ButtonRecord }) {
  return <ConfirmationTemplate headerDisplay={{ ...header, iconName: 'timer' }} primaryBtn={button} />;
}

function pendingTextsOf(loanType: LoanType | undefined) {
  if (loanType === LoanType.SPLIT_PURCHASE || loanType === LoanType.SPLIT_STATEMENT) return 'splitPurchaseLoanPending';
  return loanType === LoanType.TOP_UP ? 'topUp.resultScreen.loanPending' : 'cashLocLoanPending';
}

export function LoanOnCardLoanPending({ loanType, onDonePress }: { loanType?: LoanType; onDonePress: () => void }) {
  const t = useTranslation();
  const texts = pendingTextsOf(loanType);
  return (
    <WaitingPage
      title={t(`loanOnCard.${texts}.title`)}
      description={t(`loanOnCard.${texts}.description`)}
      button={{ label: t('common.cta.done'), onPress: onDonePress }}
    />
  );
}

const PRODUCTS: Record<LoanType, LoanProductType> = {
  CASH: LoanProductType.LoanOnCardCashLoan,
  TOP_UP: LoanProductType.LoanOnCardCashLoan,
  SPLIT_PURCHASE: LoanProductType.LoanOnCardSplitPurchase,
  SPLIT_STATEMENT: LoanProductType.LoanOnCardSplitStatement,
  BALANCE_TRANSFER: LoanProductType.LoanOnCardBalanceTransfer,
  PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER: LoanProductType.LoanOnCardBalanceTransfer,
};

/** Until the documents are in, the bill or the statement stays due, which the customer has to know. */
export function LoanDocumentsNeeded({ loanType, loanId }: { loanType: LoanType; loanId: string }) {
  const askForDocuments = () =>
    NavigationService.replace(Routes.CreditDocumentsUploadInfoScreen, {
      applicationId: loanId,
      loanProductType: PRODUCTS[loanType],
    });
  return <LoanVerify isForDebt onNextPress={askForDocuments} />;
}

export function LoanVerify({ isForDebt = false, onNextPress }: { isForDebt?: boolean; onNextPress: () => void }) {
  const t = useTranslation();
  return (
    <WaitingPage
      title={t('loanOnCard.cashLoan.applyFlow.loanVerify.title')}
      description={t(`loanOnCard.cashLoan.applyFlow.loanVerify.${isForDebt ? 'stillDue' : 'description'}`)}
      button={{ label: t('common.cta.next'), onPress: onNextPress }}
    />
  );
}
