/*
 * Finds the Discover post that presents the payroll offer and tells whether there is one. The slug
 * comes from the texts, with a customer flag choosing between two of them.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { useFeaturedItem } from '#/screens/discover/posts/useFeaturedItem';
import './texts';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    gen_kiv_payroll_page_v2: true;
  }
}

export function usePayrollPromoPost() {
  const t = useTranslation();
  const isV2 = useIsCustomerFeatureFlagEnabled('gen_kiv_payroll_page_v2');
  const slug = t(isV2 ? 'accounts.payroll.promo.page.slug.v2' : 'accounts.payroll.promo.page.slug');
  // cache-first answers from the cache when it can, without a new request.
  return useFeaturedItem({ slug, fetchPolicy: 'cache-first' });
}

export function useIsPayrollPromoEnabled() {
  const { featuredPost, isLoading } = usePayrollPromoPost();
  // A false isEnabled is final only once isLoading is false as well.
  return { isEnabled: featuredPost !== undefined, isLoading };
}
