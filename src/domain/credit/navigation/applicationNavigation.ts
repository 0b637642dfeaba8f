import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { type ParamsOf, Routes } from '#/core/navigation/routes';

export const navigateToCreditDocumentsUploadJourney = (params: ParamsOf<'CreditDocumentsUploadJourney'>) =>
  NavigationService.navigateWithParams(Routes.CreditDocumentsUploadJourney, params);

export const navigateToCreditDocumentUploadScreen = ({
  fromBottom,
  ...params
}: ParamsOf<'CreditDocumentsUploadV2'> & { fromBottom?: boolean }) =>
  NavigationService.navigateWithParams(Routes.CreditDocumentsUploadV2, {
    ...params,
    navAnimation: fromBottom ? NavigationAnimation.FromBottom : NavigationAnimation.FromSide,
  });
