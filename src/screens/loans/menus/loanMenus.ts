/*
 * Builds the "more" menus of the loan screens by passing names and press handlers to
 * `useLendingMenu`, and opens the document of a single loan. An entry whose condition fails is
 * passed as a falsy value in its usual place, so the order stays the same whichever entries apply.
 */
import './texts';
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCreditFeatures } from '#/domain/credit/account/creditAccountHooks';
import { useLendingMenu } from '#/domain/credit/useLendingMenu';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

export const showLoanDocument = (locId: string) =>
  NavigationService.navigateWithParams(Routes.LoanOnCardLoanDocumentScreen, { locId });

type BorrowOptions = {
  isBorrowCashVisible: boolean;
  isSplitPurchaseVisible: boolean;
  isTopup: boolean;
  onBorrowCashPress: () => void;
  onSplitPurchasePress: () => void;
  onBalanceTransferPress: () => void;
};

/**
 * The caller decides on the first two entries and supplies all three handlers. Balance transfer
 * depends on `useCreditFeatures` alone, so the options can't hide it.
 */
export function useBorrowMoreMenu(options: BorrowOptions) {
  const t = useTranslation();
  const { balanceTransfer } = useCreditFeatures();
  return useLendingMenu([
    options.isBorrowCashVisible && {
      name: t(options.isTopup ? 'loanOnCard.moreMenu.borrow.topup' : 'loanOnCard.moreMenu.borrow.cash'),
      onPress: options.onBorrowCashPress,
    },
    options.isSplitPurchaseVisible && {
      name: t('loanOnCard.moreMenu.borrow.splitPurchase'),
      onPress: options.onSplitPurchasePress,
    },
    balanceTransfer && {
      name: t('loanOnCard.moreMenu.borrow.balanceTransfer'),
      onPress: options.onBalanceTransferPress,
    },
  ]);
}

/**
 * The standard items come first and the way out last; quitting is a plain step back in navigation.
 */
export function useEarlyRepaymentMoreMenu() {
  const t = useTranslation();
  return useLendingMenu([
    ...useStandardMenuItems(),
    { name: t('loanOnCard.earlyRepayment.moreMenu.quit'), onPress: NavigationService.goBack },
  ]);
}

type DetailsOptions = { isEligibleForEarlyRepayment?: boolean; locId?: string; onEarlyRepaymentPress?: () => void };

/**
 * Early repayment needs both the eligibility and a handler: with `isEligibleForEarlyRepayment`
 * true but no `onEarlyRepaymentPress`, no item is built. An absent `locId` likewise gives no
 * document item.
 */
export function useLoanDetailsMoreMenu({ isEligibleForEarlyRepayment, locId, onEarlyRepaymentPress }: DetailsOptions) {
  const t = useTranslation();
  const { modalComponent, showMoreMenu } = useLendingMenu([
    isEligibleForEarlyRepayment &&
      onEarlyRepaymentPress && {
        name: t('lending.loanDetails.moreMenu.options.earlyRepayment'),
        onPress: onEarlyRepaymentPress,
      },
    locId
      ? { name: t('loanOnCard.cashLoc.moreMenu.downloadLoanDocument'), onPress: () => showLoanDocument(locId) }
      : undefined,
    ...useStandardMenuItems(),
  ]);
  // `showMoreMenu` goes out as `show` here, whereas the two other hooks return the result of
  // `useLendingMenu` unchanged.
  return { modalComponent, show: showMoreMenu };
}
