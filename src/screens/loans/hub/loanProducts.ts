/*
 * Decides which loans on the credit line the hub can list, and gives a product's tile its texts,
 * picture and press action. The list comes from the state of the credit account, the products that
 * are offered and the eligibility check. The tile works from a product type alone and doesn't ask
 * whether that product is in the list.
 */
import './texts';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ImageType } from '#/designKit/theme/ImageType';
import { checkDPDBlocked } from '#/domain/credit/account/checkDPDBlocked';
import { isCreditAccountOpen, useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import type { BorrowingHubLoanProductType } from '#/domain/credit/lendingTypes';
import { useLoanProductsEligibilityCheck } from '#/domain/loans/useLoanProductsEligibilityCheck';
import { navigateToBalconApplication } from '../personal/common/personalLoanNavigation';
import { useOpenCashLoan } from './getCashLocNavigationFunction';
import { useLoanProductsEligibility } from './useLoanProductsEligibility';
import { usePersonalLoanEligibilityUseCase } from './usePersonalLoanEligibilityUseCase';

type Product = BorrowingHubLoanProductType;

/**
 * A Record over the whole union, so a new product type doesn't compile until it has a picture.
 */
const PRODUCT_PICTURES: Record<Product, ImageType> = {
  LOC_CASH: 'loanProductCash',
  LOC_TOP_UP: 'loanProductTopUp',
  LOC_SPLIT_PURCHASE: 'loanProductSplitPurchase',
  LOC_SPLIT_STATEMENT: 'loanProductSplitStatement',
  LOC_BALANCE_TRANSFER: 'loanProductBalanceTransfer',
  PLOAN_INSTALMENT_LOAN: 'loanProductInstalment',
  PLOAN_BALANCE_CONSOLIDATION: 'loanProductConsolidation',
};

/**
 * The order here is the order of the result, because useProductsOnLine filters this array.
 */
export const PRODUCTS_ON_LINE: Product[] = [
  'LOC_CASH',
  'LOC_TOP_UP',
  'LOC_SPLIT_PURCHASE',
  'LOC_SPLIT_STATEMENT',
  'LOC_BALANCE_TRANSFER',
];

/** A line that is on hold, closing or in a debt relief plan offers nothing. */
export function useProductsOnLine() {
  const { creditAccount } = useCreditAccount();
  const offered = useLoanProductsEligibility();
  const check = useLoanProductsEligibilityCheck();
  // One unmet condition empties the whole list, whatever isOffered says.
  const mayBorrow =
    isCreditAccountOpen(creditAccount) && !creditAccount?.isDrp && !checkDPDBlocked(creditAccount?.creditAccountDpd);
  // Topping up needs both the offer and the check: with cashLoan true and topUp.canApply false,
  // the list can keep LOC_CASH but leaves out LOC_TOP_UP.
  const isOffered: Partial<Record<Product, boolean>> = {
    LOC_CASH: offered.cashLoan,
    LOC_TOP_UP: offered.cashLoan && check.topUp.canApply,
    LOC_SPLIT_PURCHASE: offered.splitPurchase,
    LOC_SPLIT_STATEMENT: offered.splitStatement,
    LOC_BALANCE_TRANSFER: offered.balanceTransfer,
  };
  return {
    products: PRODUCTS_ON_LINE.filter((product) => mayBorrow && isOffered[product]),
    ...combineQueries(offered, check),
  };
}

export function useBorrowingHubLoanProductTilePresenter({ productType }: { productType: Product }) {
  const t = useTranslation();
  const { navigateWithParams, popTo } = NavigationService;
  const { instalmentLoan } = usePersonalLoanEligibilityUseCase().eligibility;
  // A single rejection code is enough to send the press to the error screen; the tile looks the
  // same either way.
  const instalmentLoanRoute =
    instalmentLoan.rejectionCodes.length > 0
      ? Routes.PersonalLoanApplicationEligibilityErrorScreen
      : Routes.PersonalInstalmentLoanApplicationStack;
  // Built in full on each render and then indexed, because useOpenCashLoan is a hook and has to
  // run whichever product the tile shows.
  const open: Record<Product, () => void> = {
    LOC_CASH: useOpenCashLoan('Cash loan tile'),
    LOC_TOP_UP: () => navigateWithParams(Routes.TopUpLoc, { onCompleteJourney: () => popTo(Routes.LoanHubHome) }),
    LOC_SPLIT_PURCHASE: () => navigateWithParams(Routes.SplitPurchaseLoc),
    LOC_SPLIT_STATEMENT: () => navigateWithParams(Routes.SplitStatementLoc),
    LOC_BALANCE_TRANSFER: () => navigateWithParams(Routes.CreditBalanceTransfer),
    PLOAN_INSTALMENT_LOAN: () => navigateWithParams(instalmentLoanRoute),
    PLOAN_BALANCE_CONSOLIDATION: () => navigateToBalconApplication(),
  };
  // The product type is part of the text keys, so a new one needs its title and description in the
  // texts too.
  return {
    title: t(`lending.hub.products.${productType}.title`),
    description: t(`lending.hub.products.${productType}.description`),
    icon: PRODUCT_PICTURES[productType],
    onSelectLoanProduct: open[productType],
  };
}
