/*
 * Puts the home insurance journey together: a stack that opens on the product page, and a map of
 * that stack and its screens by name.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { ApplicationGateProvider } from '../common/purchase/ApplicationGateProvider';
import { HomeInsuranceCorrespondenceAddressScreen } from './address/HomeInsuranceCorrespondenceAddressScreen';
import { HomeInsurancePropertyAddressScreen } from './address/HomeInsurancePropertyAddressScreen';
import { HomeInsuranceProvider } from './journey/HomeInsuranceProvider';
import { HomeInsurancePolicyPeriodSelectionScreen } from './period/HomeInsurancePolicyPeriodSelectionScreen';
import { HomeInsuranceProductDetailScreen } from './product/HomeInsuranceProductDetailScreen';

/**
 * Both providers stand outside the stack, so they stay mounted, with whatever they hold, while the
 * user moves between its screens. The gate is inside HomeInsuranceProvider and can use its
 * context, but not the other way round.
 */
function HomeInsuranceStack() {
  return (
    <HomeInsuranceProvider>
      <ApplicationGateProvider productId={InsuranceProduct.HOME}>
        <FeatureStack name={Routes.HomeInsuranceStack} initialRouteName={Routes.HomeInsuranceProductDetailScreen} />
      </ApplicationGateProvider>
    </HomeInsuranceProvider>
  );
}

/**
 * The keys are the component names in shorthand, so renaming a component here renames its key too.
 */
export const screens = {
  HomeInsuranceStack,
  HomeInsuranceProductDetailScreen,
  HomeInsurancePolicyPeriodSelectionScreen,
  HomeInsurancePropertyAddressScreen,
  HomeInsuranceCorrespondenceAddressScreen,
};
