/*
 * Puts the occupation page that other loans share into the consolidation application, under this
 * flow's own top bar. It keeps no state: it passes a title and layout settings to the shared page,
 * and leads from there to the office address.
 */
import '../../../common/steps/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanOccupationDetails } from '../../../common/steps/CashLocOccupationDetails';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { BalconApplicationTopNavBar } from '../frame/BalconApplicationTopNavBar';

export function BalconApplicationEmploymentDetailsScreen() {
  const t = useTranslation();
  const title = <PersonalLoanScreenTitle title={t('loanOnCard.occupation.title')} />;
  return (
    <>
      <BalconApplicationTopNavBar />
      <LoanOccupationDetails
        page={{ title, descriptionFontType: 'Label1LightGrey700', useDefaultVerticalPadding: false }}
        onNextPress={() => NavigationService.navigateWithParams(Routes.BalconApplicationOfficeAddressScreen)}
      />
    </>
  );
}
