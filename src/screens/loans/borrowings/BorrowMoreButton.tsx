/*
 * Shows a button that opens a menu of further borrowing products. The products on offer decide
 * which menu entries are visible and whether the cash entry opens a top-up or a new cash loan.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { useBorrowingHubLoanProductTilePresenter, useProductsOnLine } from '../hub/loanProducts';
import { useBorrowMoreMenu } from '../menus/loanMenus';

/**
 * A hook, since it calls one: the component must call it on every render, in the same order.
 */
const useOpen = (productType: 'LOC_CASH' | 'LOC_TOP_UP' | 'LOC_SPLIT_PURCHASE' | 'LOC_BALANCE_TRANSFER') =>
  useBorrowingHubLoanProductTilePresenter({ productType }).onSelectLoanProduct;

export function BorrowMoreButton() {
  const t = useTranslation();
  const { products } = useProductsOnLine();
  const isTopup = products.includes('LOC_TOP_UP');
  // The three useOpen calls run whatever is on offer. The condition for a top-up changes only the
  // argument of the first, never the number of hook calls.
  const { showMoreMenu, modalComponent } = useBorrowMoreMenu({
    isTopup,
    isBorrowCashVisible: products.includes('LOC_CASH'),
    isSplitPurchaseVisible: products.includes('LOC_SPLIT_PURCHASE'),
    onBorrowCashPress: useOpen(isTopup ? 'LOC_TOP_UP' : 'LOC_CASH'),
    onSplitPurchasePress: useOpen('LOC_SPLIT_PURCHASE'),
    onBalanceTransferPress: useOpen('LOC_BALANCE_TRANSFER'),
  });
  // Must stay below the hooks. Returning earlier would change the number of hooks between renders
  // once products arrive.
  if (products.length === 0) return null;

  return (
    <>
      <Button
        type="secondary"
        mx="L"
        mt="M"
        label={t('loanOnCard.loanOnCardListV2.borrowMore')}
        onPress={showMoreMenu}
      />
      {modalComponent}
    </>
  );
}
