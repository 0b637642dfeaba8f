/*
 * Collects the featured posts of four lending products and shows them as one Discover section,
 * which stays away while there are none.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { formatFeaturedData, getThumbnailFromFeatured } from '#/domain/content/posts/formatFeaturedData';
import {
  useBalanceTransferFeaturedPost,
  useCashLoanFeaturedPost,
  useCreditFeaturedPost,
  useSplitPurchaseFeaturedPost,
} from '../posts/lendingPosts';
import { DiscoverFeatureItem, DiscoverFeatureLoading } from './DiscoverFeatureItem';
import { DiscoverSection } from './DiscoverSection';

/** The ways to borrow that are open to this customer. */
export function useLendingPosts() {
  // These are hooks, so all four run on each drawing in a fixed order. Whether a product counts is
  // decided afterwards, by its post.
  const products = [
    useCreditFeaturedPost(),
    useCashLoanFeaturedPost(),
    useSplitPurchaseFeaturedPost(),
    useBalanceTransferFeaturedPost(),
  ];
  // A product without a post adds an empty array, so two posts out of four make a list of two.
  const posts = formatFeaturedData(products.flatMap(({ post }) => (post ? [getThumbnailFromFeatured(post)] : [])));
  return { posts, refetch: () => Promise.all(products.map(({ refetch }) => refetch())) };
}

/**
 * With this status DiscoverSection draws neither placeholders nor an error, only the posts or
 * nothing.
 */
const SETTLED = { isLoading: false, hasError: false, refetch: async () => undefined };

/** The last section, since it may come late or not at all. */
export function LendingPosts({ posts }: Pick<ReturnType<typeof useLendingPosts>, 'posts'>) {
  const t = useTranslation();
  return (
    <DiscoverSection
      title={t('discover.home.lending')}
      items={posts}
      status={SETTLED}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <DiscoverFeatureItem item={item} />}
      loadingItem={() => <DiscoverFeatureLoading />}
    />
  );
}
