/*
 * Offers shortcuts from the insurance hub to the document and claims screens. A hook translates
 * the labels and pairs each with a navigation callback, and the component hands that list to the
 * button view along with the caller's layout handler.
 */
import '../texts';
import type { ViewProps } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsuranceHubOverviewButtons, type OverviewButton } from './InsuranceHubOverviewButtons';

/**
 * The list and its callbacks are new on every render, so they can't serve as stable dependencies.
 */
function useOverViewButtons(): OverviewButton[] {
  const t = useTranslation();
  return [
    {
      label: t('insurance.insuranceHub.overviewButtons.documents'),
      icon: 'copy',
      onPress: () => NavigationService.navigateWithParams(Routes.InsuranceDocumentHubScreen),
    },
    {
      label: t('insurance.insuranceHub.overviewButtons.claims'),
      icon: 'adHoc',
      onPress: () => NavigationService.navigateWithParams(Routes.InsuranceClaimsHubScreen),
    },
  ];
}

export function InsuranceShortcutCTA({ onLayout }: Pick<ViewProps, 'onLayout'>) {
  return <InsuranceHubOverviewButtons buttons={useOverViewButtons()} onLayout={onLayout} />;
}
