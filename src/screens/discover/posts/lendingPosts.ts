import { combineQueries, type QueryStatus, useQueryState } from '#/core/graphql/useQueryState';
import { useFeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import { useCreditAccountQuery, useGetCreditAccountMetadataQuery } from '#/domain/credit/credit.generated';
import { useLoanProductsEligibilityCheck } from '#/domain/loans/useLoanProductsEligibilityCheck';
import { BALANCE_TRANSFER_SLUG, CASH_LOAN_SLUG, CREDIT_POST_SLUG, SPLIT_PURCHASE_SLUG } from './postSlugs';

type Product = { slug: string; id?: string; isEnabled: boolean; status: QueryStatus };

/** The post of a product, for customers to whom the product is open. */
function useProductPost({ slug, id, isEnabled, status }: Product) {
  const item = useFeaturedItem({ slug, id, skipQuery: !isEnabled });
  const { isLoading, hasError, refetch } = combineQueries(status, item);
  return { ...item, isEnabled, isLoading, hasError, refetch, post: item.featuredPost };
}

function useHasCredit() {
  const { data, ...status } = useQueryState(useCreditAccountQuery(), ({ creditAccount }) => creditAccount);
  return { hasCredit: Boolean(data?.id), status };
}

/** What failed to load is no permission: a customer who has a credit line must not be asked to apply for one. */
export function useCreditFeaturedPost(id?: string) {
  const { hasCredit, status: account } = useHasCredit();
  const { data: metadata, ...history } = useQueryState(
    useGetCreditAccountMetadataQuery(),
    ({ creditAccountMetadata }) => creditAccountMetadata,
  );
  const status = combineQueries(account, history);
  const mayApply = metadata && !metadata.isOnReapplyWaitlist && !metadata.hasPendingApplication;
  const isEnabled = !status.isLoading && !status.hasError && !hasCredit && Boolean(mayApply);
  return useProductPost({ slug: CREDIT_POST_SLUG, id, isEnabled, status });
}

export function useBalanceTransferFeaturedPost(id?: string) {
  const { hasCredit, status } = useHasCredit();
  return useProductPost({ slug: BALANCE_TRANSFER_SLUG, id, isEnabled: hasCredit, status });
}

export function useSplitPurchaseFeaturedPost(id?: string) {
  const { hasCredit, status } = useHasCredit();
  return useProductPost({ slug: SPLIT_PURCHASE_SLUG, id, isEnabled: hasCredit, status });
}

export function useCashLoanFeaturedPost(id?: string) {
  const { hasCredit, status } = useHasCredit();
  const { cashLoan } = useLoanProductsEligibilityCheck();
  return useProductPost({ slug: CASH_LOAN_SLUG, id, isEnabled: hasCredit && cashLoan.canApply, status });
}
