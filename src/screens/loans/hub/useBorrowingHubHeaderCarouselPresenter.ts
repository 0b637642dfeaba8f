/*
 * Collects the banners for the hub's header into one ordered list. The answer about the credit
 * account steers the requests: without an account the credit applications are asked for, with one
 * the loan under verification is. The gathered facts then go through the builders in headerItems,
 * which give undefined for a banner that has no place.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { useLoanProductsEligibilityCheck } from '#/domain/loans/useLoanProductsEligibilityCheck';
import { useLoanOffers } from '../offer/useLoanOffers';
import { useGetCreditAccountApplicationsUseCase, useGetCreditAccountUseCase } from './accountUseCases';
import { useOpenCashLoan } from './getCashLocNavigationFunction';
import { getLocProductInfoItem, getPersonalLoanProductInfoItem, type HeaderItem } from './headerItems';
import { useProductsOnLine } from './loanProducts';
import { useLoanNoticeStatus } from './usePendingLoan';
import { usePersonalLoanApplicationItem } from './usePersonalLoanApplicationItem';
import { usePersonalLoanEligibilityUseCase } from './usePersonalLoanEligibilityUseCase';

/** What waits for the customer comes first, adverts last. A source that fails costs only its own banner. */
export function useBorrowingHubHeaderCarouselPresenter() {
  const t = useTranslation();
  const credit = useGetCreditAccountUseCase();
  const { hasCreditAccount } = credit.data;
  // Waits for a firm answer that there is no account; a failed or unfinished request is not taken
  // for one.
  const creditApplications = useGetCreditAccountApplicationsUseCase({
    isEnabled: !hasCreditAccount && !credit.isLoading && !credit.hasError,
  });
  const { notice, ...cashLoanApplication } = useLoanNoticeStatus({ skip: !hasCreditAccount });
  const { latestLoanOffer: loanOffer, ...offers } = useLoanOffers();
  const { balanceConsolidation } = usePersonalLoanEligibilityUseCase().eligibility;
  const personal = usePersonalLoanApplicationItem();
  const onLine = useProductsOnLine();
  const { cashLoan } = useLoanProductsEligibilityCheck();
  const onBorrowPress = useOpenCashLoan('Banner');

  // If the earlier applications can't be read, the customer isn't invited to apply.
  const mayApply = !creditApplications.hasError && !creditApplications.data.hasRejectedApplicationAndCannotReapply;
  // The order here is the order of the result. A notice or an offer adds its own banner and also
  // turns canBorrowCash off, so the cash loan's advert isn't shown beside it.
  const items: (HeaderItem | undefined)[] = [
    notice && { type: 'CASH_LOAN_APPLICATION', ...notice },
    personal.item,
    loanOffer && { type: 'LOAN_OFFER', loanOffer },
    getLocProductInfoItem({
      canApplyForCredit: !hasCreditAccount && mayApply,
      canBorrowCash: onLine.products.includes('LOC_CASH') && cashLoan.canApply && !loanOffer && !notice,
      onBorrowPress,
      t,
    }),
    getPersonalLoanProductInfoItem({
      personalLoanApplicationInfoItem: personal.item,
      isBalanceConsolidationEnabled: balanceConsolidation.isEnabled,
      isEligibleForBalanceConsolidation: balanceConsolidation.isEligible,
      t,
    }),
  ];

  return {
    headerItems: items.flatMap((item) => item ?? []),
    isLoading: [creditApplications, cashLoanApplication, offers, personal, onLine].some(({ isLoading }) => isLoading),
    /** Where an application stands is only asked for once it is known. */
    isApplicationLoading: cashLoanApplication.isLoading || personal.isLoading,
  };
}
