/*
 * Chooses the payroll offer's post by flag and language, and tells whether that post can be shown.
 * The bare import registers the slugs that `t` looks up here.
 */
import './texts';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { useFeaturedItem } from './useFeaturedItem';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    gen_kiv_payroll_page_v2: true;
  }
}

/** The post that tells of the offer. Each language and version may have its own. */
export function usePayrollPromo() {
  const t = useTranslation();
  const isV2 = useIsCustomerFeatureFlagEnabled('gen_kiv_payroll_page_v2');
  return isV2
    ? { slug: t('accounts.payroll.promo.page.slug.v2'), source: 'Deposit FX - Payroll Cvp Promo V2' }
    : { slug: t('accounts.payroll.promo.page.slug'), source: 'Deposit FX - Payroll Cvp Promo' };
}

export function useIsPayrollPromoEnabled() {
  const { slug } = usePayrollPromo();
  const { featuredPost, isLoading } = useFeaturedItem({ slug, fetchPolicy: 'cache-first' });
  // Without an answer there is no post either, so a false `isEnabled` is final only once
  // `isLoading` is false.
  return { isEnabled: featuredPost !== undefined, isLoading };
}
