import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { usePayrollPromo } from '#/domain/content/posts/payrollPromo';
import { DiscoverV2FeaturedScreen } from './DiscoverV2FeaturedScreen';

/** The same page as if the post had been opened from Discover. */
export function PayrollCvpPromoScreen({ route }: ScreenProps<'PayrollCvpPromoScreen'>) {
  const { slug, source } = usePayrollPromo();
  return (
    <DiscoverV2FeaturedScreen
      route={{ ...route, name: Routes.DiscoverFeatured, params: { featuredPostMetadata: { slug }, source } }}
    />
  );
}
