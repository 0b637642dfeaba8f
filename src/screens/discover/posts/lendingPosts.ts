import { combineQueries, type QueryStatus, useQueryState } from '#/core/graphql/useQueryState';
import { useFeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import { useCreditAccountQuery, useGetCreditAccountMetadataQuery } from '#/domain/credit/credit.generated';
import { useLoanProductsEligibilityCheck } from '#/domain/loans/useLoanProductsEligibilityCheck';
import { BALANCE_TRANSFER_SLUG, CASH_LOAN_SLUG, CREDIT_POST_SLUG, SPLIT_PURCHASE_SLUG } from './postSlugs';

type Product = {
  slug: string;
  id?: string;
  isEnabled: boolean;
  /** By the bank's last word, which a new reading leaves standing until it has answered. */
  isClosed: boolean;
  status: QueryStatus;
};

/** The post of a product, for customers to whom the product is open. */
function useProductPost({ slug, id, isEnabled, isClosed, status }: Product) {
  const item = useFeaturedItem({ slug, id, skipQuery: !isEnabled });
  const { isLoading, hasError, refetch } = combineQueries(status, item);
  // A query that is skipped from now on still holds what it has read.
  const post = isClosed ? undefined : item.featuredPost;
  return { ...item, featuredPost: post, isEnabled, isClosed, isLoading, hasError, refetch, post };
}

function useHasCredit() {
  const query = useCreditAccountQuery();
  const { data, ...status } = useQueryState(query, ({ creditAccount }) => creditAccount);
  const hasCredit = Boolean(data?.id);
  return { hasCredit, hasNone: Boolean(query.data) && !hasCredit, status };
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
  const isClosed = hasCredit || mayApply === false;
  return useProductPost({ slug: CREDIT_POST_SLUG, id, isEnabled, isClosed, status });
}

export function useBalanceTransferFeaturedPost(id?: string) {
  const { hasCredit, hasNone, status } = useHasCredit();
  return useProductPost({ slug: BALANCE_TRANSFER_SLUG, id, isEnabled: hasCredit, isClosed: hasNone, status });
}

export function useSplitPurchaseFeaturedPost(id?: string) {
  const { hasCredit, hasNone, status } = useHasCredit();
  return useProductPost({ slug: SPLIT_PURCHASE_SLUG, id, isEnabled: hasCredit, isClosed: hasNone, status });
}

export function useCashLoanFeaturedPost(id?: string) {
  const { hasCredit, hasNone, status } = useHasCredit();
  const { cashLoan, ...check } = useLoanProductsEligibilityCheck();
  const isRefused = !check.isLoading && !check.hasError && !cashLoan.canApply;
  return useProductPost({
    slug: CASH_LOAN_SLUG,
    id,
    isEnabled: hasCredit && cashLoan.canApply,
    isClosed: hasNone || isRefused,
    status: combineQueries(status, check),
  });
}
