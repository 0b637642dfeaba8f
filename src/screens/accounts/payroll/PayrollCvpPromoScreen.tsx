import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { DiscoverV2FeaturedScreen } from '#/screens/discover/posts/DiscoverV2FeaturedScreen';
import { usePayrollPromo } from './payrollPromo';

/** The same page as if the post had been opened from Discover. */
export function PayrollCvpPromoScreen({ route }: ScreenProps<'PayrollCvpPromoScreen'>) {
  const { slug, source } = usePayrollPromo();
  return (
    <DiscoverV2FeaturedScreen
      route={{ ...route, name: Routes.DiscoverFeatured, params: { featuredPostMetadata: { slug }, source } }}
    />
  );
}
