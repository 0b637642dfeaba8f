/*
 * Shows the customer's address and lets them pick a residential type, either as a step of the
 * balance consolidation application or as an edit. Both exported screens wrap the same
 * ResidentialDetails and differ in the bar above it and in isEditing, which decides the button
 * text and where a save leads. The address comes from the identity query and the saved type from
 * the application data, so the page waits for both. A pick stays in local state until useSaveStep
 * has sent it; only then does it reach the shared application context.
 */
import '../texts';
import { use, useState } from 'react';
import { View } from 'react-native';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { TextLink } from '#/designKit/textLink/TextLink';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { mapPersonalLoanResidentialTypeToGql } from '../../common/applicant/applicantMappers';
import { useApplicantIdentity } from '../../common/applicant/applicantUseCases';
import { ChoiceList } from '../../common/ChoiceList';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { PersonalLoanResidentialType } from '../../common/personalLoanEnums';
import { PersonalLoanApplicationConfirmationReviewSectionCard } from '../../common/review/PersonalLoanApplicationConfirmationReviewSectionCard';
import { BalconApplicationEditScreenNavBar } from '../frame/BalconApplicationEditScreenNavBar';
import { BalconApplicationTopNavBar } from '../frame/BalconApplicationTopNavBar';
import { BalconApplicationDataContext } from '../frame/balconContexts';
import { stepStyles } from '../frame/stepStyles';
import { useBalconApplicationCustomerDataUseCase } from './balconCustomerData';
import { useSaveStep } from './useSaveStep';

/**
 * Serves both screens. With isEditing a save goes back to the previous screen, without it the flow
 * moves on to the preliminary confirmation.
 */
function ResidentialDetails({ isEditing = false }: { isEditing?: boolean }) {
  const t = useTranslation();
  const { setResidentialType } = use(BalconApplicationDataContext);
  const identity = useApplicantIdentity();
  // The answers are split from the query's state, so that the rest can go to combineQueries as it
  // is.
  const { balconApplicationData: saved, ...applicant } = useBalconApplicationCustomerDataUseCase();
  // Undefined means nothing has been picked on this visit, and the saved answer shows through.
  const [picked, setPicked] = useState<PersonalLoanResidentialType>();
  // A pick wins over the saved type. With neither there is no selection, and the button stays
  // disabled.
  const type = picked ?? saved?.residentialType;
  const { save, isSaving, errorAlert } = useSaveStep(() => {
    // Dropping the pick makes the list follow the saved answer again, should the customer return
    // to this screen.
    setPicked(undefined);
    if (isEditing) NavigationService.goBack();
    else NavigationService.navigateWithParams(Routes.BalconApplicationPreliminaryConfirmationScreen);
  });

  async function saveType() {
    // The type of this render is what is sent. Clearing the pick in the callback above does not
    // change it, so the context below gets the same value the bank was given.
    const isSaved = await save({ residentialType: mapPersonalLoanResidentialTypeToGql(type) });
    // Also when the customer has gone back meanwhile: the confirmation shows what the bank has.
    if (isSaved && type) setResidentialType(type);
  }

  const { hasError, refetch } = combineQueries(identity, applicant);
  // Missing data decides here, not the error alone: a query that fails while both answers are
  // present leaves the form in place.
  if (!saved || !identity.data) return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;

  const title = t('personalLoan.balcon.application.residentialDetails.title');
  // Identity data may come without an address. The card then has no items and the button is
  // disabled, but the link to the address screen still works.
  const address = identity.data.residentialAddress?.fullAddress;
  return (
    <LoanStepPage
      title={<PersonalLoanScreenTitle title={title} />}
      useDefaultVerticalPadding={false}
      primaryBtn={{
        label: t(isEditing ? 'personalLoan.balcon.application.save' : 'personalLoan.balcon.application.next'),
        isDisabled: !type || !address,
        isLoading: isSaving,
        onPress: saveType,
      }}
    >
      <View style={stepStyles.column}>
        <PersonalLoanApplicationConfirmationReviewSectionCard
          heading={t('personalLoan.balcon.application.preliminaryConfirmation.residentialDetails.label.address')}
          items={address ? [{ value: address }] : []}
          action={
            <TextLink
              type="Label1MediumBrand"
              text={t('personalLoan.balcon.application.residentialDetails.updateAddress')}
              onPress={() => NavigationService.navigateWithParams(Routes.EditResidentialAddress)}
            />
          }
        />
        <ChoiceList
          label={title}
          options={Object.values(PersonalLoanResidentialType).map((value) => ({
            value,
            text: t(`personalLoan.balcon.application.residentialDetails.options.${value}`),
          }))}
          selected={type}
          onChange={setPicked}
        />
      </View>
      {errorAlert}
    </LoanStepPage>
  );
}

/**
 * First pass through the flow: isEditing keeps its default of false.
 */
export const BalconApplicationResidentialDetailsScreen = () => (
  <>
    <BalconApplicationTopNavBar />
    <ResidentialDetails />
  </>
);

/**
 * Opened to change an answer given before, hence its own title bar and a save that returns to the
 * screen beneath.
 */
export function BalconApplicationEditResidentialDetailsScreen() {
  const t = useTranslation();
  return (
    <>
      <BalconApplicationEditScreenNavBar title={t('personalLoan.balcon.application.editResidentialDetails.title')} />
      <ResidentialDetails isEditing />
    </>
  );
}
