/*
 * Chooses the last page of the split purchase flow from the status the application ended with. The
 * switch narrows the ending, so each page gets the fields that belong to its case, such as the
 * loan on success or the reasons behind an obstacle. Most pages are closed by going back, while
 * success can also hand control to the caller to split something else.
 */
import './texts';
import { CrossSellBannerLocation, CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { CrossSalesBanner } from '#/domain/content/banners/CrossSalesBanner';
import type { AppliedLoanFragment } from '#/domain/loans/application/application.generated';
import { LoanType } from '#/domain/loans/loanTypes';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import type { LoanEnding } from '../common/application/loanEndings';
import { LoanOnCardError } from '../common/errors/LoanOnCardError';
import { SplitDecline } from '../common/errors/SplitDecline';
import { LoanSuccessPage } from '../common/steps/LoanSuccessPage';
import { LoanDocumentsNeeded, LoanOnCardLoanPending, WaitingPage } from '../common/steps/waitingPages';
import { SplitAnotherPurchasePrompt } from './SplitAnotherPurchasePrompt';
import { useEligiblePurchases } from './useEligiblePurchases';

/**
 * The steps of the flow are state within one screen, so going back once leaves the whole flow and
 * not just its last page.
 */
const quit = () => NavigationService.goBack();

function SplitPurchaseSuccess({ loan, onSplitAnother }: { loan: AppliedLoanFragment; onSplitAnother: () => void }) {
  const t = useTranslation();
  // Three cases matter below: a positive total brings up the prompt to split more, exactly 0
  // brings up the banner, and undefined shows neither. The explicit test for 0 keeps the banner
  // from appearing while the total is still unknown.
  const rest = useEligiblePurchases().data?.totalAmount;
  return (
    <LoanSuccessPage
      loan={loan}
      title={t('lending.splitPurchaseSuccessful.title')}
      onDonePress={quit}
      belowCard={
        rest ? (
          <SplitAnotherPurchasePrompt
            totalTransactionAmount={rest}
            currency={CurrencyCode.HKD}
            onPress={onSplitAnother}
          />
        ) : (
          rest === 0 && <CrossSalesBanner location={CrossSellBannerLocation.Split_Purchase_Done} />
        )
      }
    />
  );
}

/**
 * This is a component of its own because a hook can't be called in just one branch of the switch.
 * The back handler is thus in use only while the decline page is mounted.
 */
function SplitPurchaseDecline() {
  useBackHandler();
  return <SplitDecline />;
}

function SplitPurchasePendingTransactionSettled() {
  const t = useTranslation();
  return (
    <WaitingPage
      title={t('loanOnCard.splitPurchase.unsettled.title')}
      description={t('loanOnCard.splitPurchase.unsettled.description')}
      button={{ label: t('common.cta.done'), onPress: quit }}
    />
  );
}

export function SplitPurchaseEnding({ ending, onSplitAnother }: { ending: LoanEnding; onSplitAnother: () => void }) {
  // There is no default case, so a status added to LoanEnding needs a case here, or no page is
  // returned for it.
  switch (ending.status) {
    case 'SUCCESS':
      return <SplitPurchaseSuccess loan={ending.loan} onSplitAnother={onSplitAnother} />;
    case 'DECLINE':
      return <SplitPurchaseDecline />;
    case 'OBSTACLE':
      return <BorrowingObstaclePage reasons={ending.reasons} onClose={quit} />;
    case 'PENDING_TRANSACTION_SETTLED':
      return <SplitPurchasePendingTransactionSettled />;
    case 'DOCUMENTS_NEEDED':
      return <LoanDocumentsNeeded loanType={LoanType.SPLIT_PURCHASE} loanId={ending.loanId} />;
    case 'LOAN_PENDING':
      return <LoanOnCardLoanPending loanType={LoanType.SPLIT_PURCHASE} onDonePress={quit} />;
    case 'UNKNOWN_ERROR':
      return <LoanOnCardError onPressClose={quit} />;
  }
}
