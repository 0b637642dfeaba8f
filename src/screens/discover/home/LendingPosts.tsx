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

const SETTLED = { isLoading: false, hasError: false, refetch: async () => undefined };

/** The ways to borrow that are open to this customer. It is the last section, since it may come late or not at all. */
export function LendingPosts() {
  const t = useTranslation();
  const products = [
    useCreditFeaturedPost(),
    useCashLoanFeaturedPost(),
    useSplitPurchaseFeaturedPost(),
    useBalanceTransferFeaturedPost(),
  ];
  const open = products.filter(({ isEnabled, hasError }) => isEnabled && !hasError);
  return (
    <DiscoverSection
      title={t('discover.home.lending')}
      items={formatFeaturedData(open.map(({ post }) => getThumbnailFromFeatured(post)))}
      status={SETTLED}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <DiscoverFeatureItem item={item} />}
      loadingItem={() => <DiscoverFeatureLoading />}
    />
  );
}
