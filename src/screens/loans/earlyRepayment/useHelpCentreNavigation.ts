import type { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { EnquiryCategory } from '#/domain/service/EnquiryCategory';

function navigateToHelpCentre(tag?: FaqMainTags) {
  if (!tag) return NavigationService.navigateWithParams(Routes.HelpCentreV2);
  NavigationService.navigateWithParams(Routes.FaqListV2, {
    primaryTags: [tag],
    enquiryCategory: EnquiryCategory.general,
  });
}

export const useHelpCentreNavigation = () => ({ navigateToHelpCentre });
