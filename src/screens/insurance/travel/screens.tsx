import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { TravelInsuranceAddOnScreen } from './addOns/TravelInsuranceAddOnScreen';
import { TravelInsuranceProvider } from './journey/TravelInsuranceProvider';
import { TravelInsuranceProductDetailScreen } from './TravelInsuranceProductDetailScreen';
import { TravelInsuranceTravelerDetailScreen } from './travelers/TravelInsuranceTravelerDetailScreen';

function TravelInsuranceProductDetailStack() {
  return (
    <TravelInsuranceProvider>
      <FeatureStack
        name={Routes.TravelInsuranceProductDetailStack}
        initialRouteName={Routes.TravelInsuranceProductDetailScreen}
      />
    </TravelInsuranceProvider>
  );
}

export const screens = {
  TravelInsuranceProductDetailStack,
  TravelInsuranceProductDetailScreen,
  TravelInsuranceTravelerDetailScreen,
  TravelInsuranceAddOnScreen,
};
