import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

/** For whoever isn't logged in: a lost phone, a stolen card, and the number to call. */
export const openHelp = () =>
  NavigationService.navigateWithParams(Routes.FaqFiltered, {
    primaryTags: [FaqMainTags.SECURITY],
    relatedTags: [FaqMainTags.NEED_SOME_HELP, FaqMainTags.SOMETHING_IS_WRONG],
  });
