import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { SelectedMerchant } from '../formatMerchants';

/** The action of a merchant's card. */
export const onPressSelectedMerchantDetailPage =
  ({ id, merchantName, merchantLogo, merchantCoverImage, offers, slug }: SelectedMerchant) =>
  () =>
    NavigationService.navigateWithParams(Routes.DiscoverMerchantDetailScreen, {
      merchant: {
        entryId: id ?? '',
        name: merchantName,
        logo: merchantLogo,
        coverImage: merchantCoverImage,
        offers,
        slug,
      },
      navAnimation: NavigationAnimation.FromBottom,
    });
