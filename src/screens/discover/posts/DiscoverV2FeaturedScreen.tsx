import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import type { ScreenProps } from '#/core/navigation/routes';
import { KIV_PLUS_VOUCHER_POST } from '#/domain/rewards/kivPlus/KIV_PLUS_VOUCHER_POST';
import { KivPlusVoucherPost } from './kivPlusVoucher/KivPlusVoucherPost';
import { ApplyBalanceTransferPost } from './pages/ApplyBalanceTransferPost';
import { ApplyCreditPost } from './pages/ApplyCreditPost';
import { DynamicPost } from './pages/DynamicPost';
import { TeleMarketingConsentPost } from './pages/TeleMarketingConsentPost';
import { BALANCE_TRANSFER_SLUG, CREDIT_POST_SLUG, TELE_MARKETING_CONSENT_SLUG } from './postSlugs';

/** Some posts have a page of their own. */
export function DiscoverV2FeaturedScreen({ route }: Pick<ScreenProps<'DiscoverFeatured'>, 'route'>) {
  const { featuredPostMetadata: metadata, source } = route.params;
  const hasVoucherPage = useIsCustomerFeatureFlagEnabled('kiv_plus_voucher');

  if (metadata.slug?.startsWith(TELE_MARKETING_CONSENT_SLUG)) return <TeleMarketingConsentPost {...metadata} />;
  if (metadata.slug === CREDIT_POST_SLUG) return <ApplyCreditPost {...metadata} />;
  if (metadata.slug === BALANCE_TRANSFER_SLUG) return <ApplyBalanceTransferPost {...metadata} />;
  const post = <DynamicPost {...metadata} source={source} />;
  if (metadata.slug !== KIV_PLUS_VOUCHER_POST) return post;
  return <KivPlusVoucherPost postWithoutVoucher={hasVoucherPage ? undefined : post} />;
}
