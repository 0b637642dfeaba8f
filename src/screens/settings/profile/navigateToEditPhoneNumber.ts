import type { LinkNavigation } from '#/core/links/FeatureLink';
import { type RouteName, Routes } from '#/core/navigation/routes';

/** `entryRoute` is where the customer returns to afterwards. */
export const navigateToEditPhoneNumber = (
  { open }: Pick<LinkNavigation, 'open'>,
  entryRoute: RouteName = Routes.Dashboard,
) => open(Routes.EditPhoneNumberStack, { screen: 'EditPhoneNumber', params: { entryRoute } });
