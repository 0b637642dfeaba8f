import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { HomeInsuranceCorrespondenceAddressScreen } from './address/HomeInsuranceCorrespondenceAddressScreen';
import { HomeInsurancePropertyAddressScreen } from './address/HomeInsurancePropertyAddressScreen';
import { HomeInsuranceProvider } from './journey/HomeInsuranceProvider';
import { HomeInsurancePolicyPeriodSelectionScreen } from './period/HomeInsurancePolicyPeriodSelectionScreen';
import { HomeInsuranceProductDetailScreen } from './product/HomeInsuranceProductDetailScreen';

function HomeInsuranceStack() {
  return (
    <HomeInsuranceProvider>
      <FeatureStack name={Routes.HomeInsuranceStack} initialRouteName={Routes.HomeInsuranceProductDetailScreen} />
    </HomeInsuranceProvider>
  );
}

export const screens = {
  HomeInsuranceStack,
  HomeInsuranceProductDetailScreen,
  HomeInsurancePolicyPeriodSelectionScreen,
  HomeInsurancePropertyAddressScreen,
  HomeInsuranceCorrespondenceAddressScreen,
};
