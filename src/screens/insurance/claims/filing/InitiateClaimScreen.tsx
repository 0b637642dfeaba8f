import '../texts';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { ProductsModule } from '../../policies/details/ProductsModule';
import { PageSections } from '../../policies/page/InsurancePage';
import { navigateClaimUrlRedirectScreen } from '../navigateClaimUrlRedirectScreen';

export function InitiateClaimScreen({ route }: ScreenProps<'InsuranceInitiateClaimScreen'>) {
  const { policyId, productId, planId } = route.params;
  const t = useTranslation();
  return (
    <GroundPage title={t('insurance.claims.initiate.title')}>
      <PageSections>
        <ProductsModule
          includeViewPlan
          showClaimsDisclaimer
          onPress={() => NavigationService.navigateWithParams(Routes.InsuranceProductDetailsScreen)}
        />
        <Button
          label={t('insurance.common.makeClaim')}
          onPress={() => navigateClaimUrlRedirectScreen(policyId, { source: 'PolicyDetailsPage', productId, planId })}
        />
      </PageSections>
    </GroundPage>
  );
}
