import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

export const openInsuranceDocument = (contentfulSectionId: string) =>
  NavigationService.navigateWithParams(Routes.InsuranceVersionedDocumentScreen, { contentfulSectionId });
