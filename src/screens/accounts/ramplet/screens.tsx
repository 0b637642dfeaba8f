import { FeatureStack } from '#/core/navigation/FeatureStack';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { CasaNewFundEnrolmentDirectScreen } from './enrolment/CasaNewFundEnrolmentDirectScreen';
import { CasaNewFundSummaryScreen } from './enrolment/CasaNewFundSummaryScreen';
import { CasaNewFundDetailDirectScreen } from './offer/CasaNewFundDetailDirectScreen';
import { CasaNewFundRegistrationLoadingScreen } from './registration/CasaNewFundRegistrationLoadingScreen';
import { CasaNewFundRegistrationScreen } from './registration/CasaNewFundRegistrationScreen';
import { SuccessScreen } from './registration/SuccessScreen';

function CasaNewFundStack() {
  return <FeatureStack name={Routes.CasaNewFundStack} initialRouteName={Routes.CasaNewFundDetail} />;
}

function OfferScreen({ route }: ScreenProps<'CasaNewFundDetail' | 'CasaNewFundDirect'>) {
  return <CasaNewFundDetailDirectScreen initDenomination={route.params?.initDenomination} />;
}

function EnrolmentScreen({ route }: ScreenProps<'CasaNewFundEnrolment'>) {
  return <CasaNewFundEnrolmentDirectScreen targetId={route.params.targetId} />;
}

export const screens = {
  CasaNewFundStack,
  CasaNewFundDetail: OfferScreen,
  CasaNewFundDirect: OfferScreen,
  CasaNewFundRegistration: CasaNewFundRegistrationScreen,
  CasaNewFundRegistrationLoading: CasaNewFundRegistrationLoadingScreen,
  CasaNewFundSuccess: SuccessScreen,
  CasaNewFundEnrolment: EnrolmentScreen,
  CasaNewFundSummary: CasaNewFundSummaryScreen,
};
