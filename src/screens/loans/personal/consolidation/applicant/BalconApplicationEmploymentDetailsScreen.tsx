import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { LoanOccupationDetails } from '#/screens/loans/common/steps/CashLocOccupationDetails';
import { BalconApplicationTopNavBar } from '../frame/BalconApplicationTopNavBar';

export const BalconApplicationEmploymentDetailsScreen = () => (
  <>
    <BalconApplicationTopNavBar />
    <LoanOccupationDetails
      onNextPress={() => NavigationService.navigateWithParams(Routes.BalconApplicationOfficeAddressScreen)}
    />
  </>
);
