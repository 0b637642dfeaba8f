import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { ApplicationGateProvider } from '../common/purchase/ApplicationGateProvider';
import { TravelInsuranceAddOnScreen } from './addOns/TravelInsuranceAddOnScreen';
import { TravelInsuranceProvider } from './journey/TravelInsuranceProvider';
import { TravelInsuranceProductDetailScreen } from './TravelInsuranceProductDetailScreen';
import { TravelInsuranceTravelerDetailScreen } from './travelers/TravelInsuranceTravelerDetailScreen';

function TravelInsuranceProductDetailStack() {
  return (
    <TravelInsuranceProvider>
      <ApplicationGateProvider productId={InsuranceProduct.TRAVEL}>
        <FeatureStack
          name={Routes.TravelInsuranceProductDetailStack}
          initialRouteName={Routes.TravelInsuranceProductDetailScreen}
        />
      </ApplicationGateProvider>
    </TravelInsuranceProvider>
  );
}

export const screens = {
  TravelInsuranceProductDetailStack,
  TravelInsuranceProductDetailScreen,
  TravelInsuranceTravelerDetailScreen,
  TravelInsuranceAddOnScreen,
};
