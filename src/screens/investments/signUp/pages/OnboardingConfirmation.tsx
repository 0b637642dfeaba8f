/*
 * Shows the customer's answers for a last look before the application goes on, and the same
 * answers read-only for an account that was already opened. The outer component loads the
 * occupation, the saved form and the customer's details, and shows a loading wheel or an error
 * until they are there. The inner one draws the answers and, for an application, four ticks that
 * must all be set before the button works. Ticks live in the signup state, so other steps can
 * clear them.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useCustomerOccupationDescription } from '#/components/occupation/useCustomerOccupationDescription';
import type { RouteName } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import { useIsWaitingForCountryNames } from '#/domain/customer/profile/useCountryName';
import {
  setCheckboxPersonalData,
  setCheckboxTnC,
  setCheckboxUtiliseDepositInfo,
  setCheckboxW8Ben,
  setReviewedVersion,
} from '#/domain/investments/signupState';
import { InvestmentsSignupState } from '#/domain/investments/signupSteps';
import { type CustomerOccupationQuery, useCustomerOccupationQuery } from '#/domain/loans/application/steps.generated';
import { ConfirmationItem } from '../../transferOut/confirmation/ConfirmationItem';
import { ConfirmationSection } from '../../transferOut/confirmation/ConfirmationSection';
import { continueToNextStateWithoutSideEffects, editFromConfirmation } from '../flow/movement';
import { type InvestmentFormFragment, useGetInvestmentOnboardingFormQuery } from '../flow/signup.generated';
import { setTermsAndConditionsVersion } from '../flow/signupActions';
import { navigateToOnboardingTermsAndConditions } from '../terms/navigateToOnboardingTermsAndConditions';
import {
  type OnboardedData,
  useCustomerPersonalDetails,
  useEmploymentDetails,
  useFinancialSituation,
  useInvestmentBackground,
} from './answers';
import '../texts';

type Props = {
  /** The summary of an account that was opened shows the same answers, to read only. */
  entryScreen?: RouteName;
  /**
   * Its presence switches the whole page to read-only: no form query, no edit buttons, no ticks
   * and no button to go on.
   */
  onboardedData?: OnboardedData;
  /** Of that account. The application has its own choice. */
  usTrading?: boolean;
};

/**
 * What the page needs once loading is over, so the components below need not handle a missing
 * occupation query.
 */
type ContentProps = Props & {
  occupation: CustomerOccupationQuery['customer']['occupation'];
  /** None for an account that was opened. */
  form?: InvestmentFormFragment | null;
};

/**
 * Draws the sections from saved data. For the markets, a `usTrading` prop wins over the form even
 * when it is false, because `??` falls through only on null or undefined: false with a form that
 * says true still shows Hong Kong only.
 */
function Answers({ onboardedData, usTrading, occupation, form }: ContentProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { personalInformation, nationalitiesDisplay, taxJurisdictionsDisplay } = useCustomerPersonalDetails();
  // Given `onboardedData`, this hook and the two below can show the opened account's answers; in
  // an application it is undefined.
  const { investmentObjective, investmentExperience, educationBackground } = useInvestmentBackground(onboardedData);
  const { answerDisplay } = useFinancialSituation(onboardedData);
  const { isSFCRegisteredInstitution } = useEmploymentDetails(onboardedData);
  const { getOccupationDescriptionLines } = useCustomerOccupationDescription(occupation);

  // Returning undefined instead of a handler is what makes a section read-only. Personal details,
  // nationalities and tax information get no handler in either case, so they cannot be edited from
  // here.
  const edit = (page: InvestmentsSignupState) =>
    onboardedData ? undefined : () => dispatch(editFromConfirmation(page));
  // Takes any number of values, so an occupation or a list of nationalities can fill several lines
  // under one title. Missing answers are passed on as undefined.
  const item = (title: TextKey, ...values: (string | undefined)[]) => (
    <ConfirmationItem title={t(title)} values={values} />
  );

  return (
    <>
      <ConfirmationSection title={t('investments.onboarding.confirmation.personalDetails.title')}>
        {item(
          'investments.onboarding.confirmation.personalDetails.residentialAddress',
          personalInformation.residentialAddress,
        )}
        {item('investments.onboarding.confirmation.personalDetails.mailingAddress', personalInformation.mailingAddress)}
        {item('investments.onboarding.confirmation.occupation.title', ...getOccupationDescriptionLines())}
      </ConfirmationSection>
      <ConfirmationSection title={t('investments.onboarding.confirmation.nationalitiesAndTaxInfo.title')}>
        {item('investments.onboarding.confirmation.nationalitiesAndTaxInfo.nationalities', ...nationalitiesDisplay)}
        {item(
          'investments.onboarding.confirmation.nationalitiesAndTaxInfo.taxJurisdictions',
          ...taxJurisdictionsDisplay,
        )}
        {item('investments.onboarding.confirmation.nationalitiesAndTaxInfo.usStatus', personalInformation.isUsCitizen)}
      </ConfirmationSection>
      <ConfirmationSection
        title={t('investments.onboarding.confirmation.background.title')}
        onPressEdit={edit(InvestmentsSignupState.INVESTMENT_BACKGROUND)}
      >
        {item('investments.onboarding.confirmation.background.objective', investmentObjective?.title)}
        {item('investments.onboarding.confirmation.background.experience', investmentExperience?.title)}
        {item('investments.onboarding.confirmation.background.education', educationBackground?.title)}
      </ConfirmationSection>
      <ConfirmationSection
        title={t('investments.onboarding.confirmation.financialSituation.title')}
        onPressEdit={edit(InvestmentsSignupState.FINANCIAL_SITUATION)}
      >
        {item('investments.onboarding.confirmation.financialSituation.liquidity', answerDisplay)}
      </ConfirmationSection>
      <ConfirmationSection
        title={t('investments.onboarding.confirmation.employer.title')}
        onPressEdit={edit(InvestmentsSignupState.CURRENT_COMPANY)}
      >
        {item('investments.onboarding.confirmation.employer.isLicensed', isSFCRegisteredInstitution?.title)}
      </ConfirmationSection>
      <ConfirmationSection
        title={t('investments.onboarding.confirmation.markets.title')}
        onPressEdit={edit(InvestmentsSignupState.W8BEN)}
      >
        {item(
          'investments.onboarding.confirmation.markets.title',
          t(
            (usTrading ?? form?.usTrading)
              ? 'investments.onboarding.confirmation.markets.hkAndUs'
              : 'investments.onboarding.confirmation.markets.hk',
          ),
        )}
      </ConfirmationSection>
    </>
  );
}

function Acknowledgements() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const ticks = useTypedSelector((state) => state.investments.signup);

  // The terms count only in the version that was read.
  function changeTerms(isChecked: boolean) {
    // Taking the tick away works at once. Setting it does not: the box stays empty while the terms
    // are open and is ticked only through `onAgreed`, so leaving the terms without agreeing
    // changes nothing.
    if (!isChecked) return void dispatch(setCheckboxTnC(false));
    navigateToOnboardingTermsAndConditions({
      lastViewedVersionKey: AsyncStorageKeys.INVESTMENTS_LAST_REVIEWED_DOCUMENT_VERSION,
      onAgreed(version) {
        // Ticked before the save has answered, so the customer sees it straight away. The order
        // matters: if saving the version fails, the thunk clears the tick again, and that must
        // come after this line.
        dispatch(setCheckboxTnC(true));
        // Not awaited, because the thunk handles its own errors by clearing the tick and alerting
        // the customer. It also raises the loading flag, which keeps the confirmation button
        // disabled until the version is saved.
        void dispatch(setTermsAndConditionsVersion(version));
      },
    });
  }

  return (
    <View style={styles.ticks}>
      <Checkbox
        checked={ticks.checkboxTnC}
        onChange={changeTerms}
        text={t('investments.onboarding.confirmation.tick.terms')}
      />
      <Checkbox
        checked={ticks.checkboxW8Ben}
        onChange={(isChecked) => dispatch(setCheckboxW8Ben(isChecked))}
        text={t('investments.onboarding.confirmation.tick.w8Ben')}
      />
      <Checkbox
        checked={ticks.checkboxUtiliseDepositInfo}
        onChange={(isChecked) => dispatch(setCheckboxUtiliseDepositInfo(isChecked))}
        text={t('investments.onboarding.confirmation.tick.depositInfo')}
      />
      <Checkbox
        checked={ticks.checkboxPersonalData}
        onChange={(isChecked) => dispatch(setCheckboxPersonalData(isChecked))}
        text={t('investments.onboarding.confirmation.tick.personalData')}
      />
    </View>
  );
}

export function Confirmation(props: ContentProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // The loading flag is split off from the rest of the signup state, from which the four ticks are
  // read below.
  const { isLoading, ...ticks } = useTypedSelector((state) => state.investments.signup);
  // A single missing tick blocks the button. Editing an answer clears the W-8BEN tick, so a
  // customer coming back from an edited page has to set that one again.
  const isAcknowledged =
    ticks.checkboxTnC && ticks.checkboxW8Ben && ticks.checkboxUtiliseDepositInfo && ticks.checkboxPersonalData;
  const answers: ReactNode = (
    <View style={styles.sections}>
      <Answers {...props} />
    </View>
  );

  function goOn() {
    // Without a form there is no answers version to record, so nothing is dispatched and the
    // customer stays here.
    if (!props.form) return;
    // Records which version of the answers was on screen. It has to be stored before the move, so
    // that the steps that follow can find it in the signup state.
    dispatch(setReviewedVersion(props.form.answersVersion));
    dispatch(continueToNextStateWithoutSideEffects());
  }

  // The read-only page needs its own scroll view because it does without the input template. The
  // return stands below the hooks, which must run in the same order on every render.
  if (props.onboardedData)
    return (
      <ScrollView tabIndex={0} style={styles.page}>
        {answers}
      </ScrollView>
    );

  return (
    <UserInputTemplate
      title={t('investments.onboarding.confirmation.title')}
      backgroundColor={Colors.Supporting.background}
      primaryBtn={{
        label: t('investments.onboarding.confirmation.cta'),
        onPress: goOn,
        isDisabled: !isAcknowledged || isLoading,
        isLoading,
      }}
    >
      {answers}
      <Acknowledgements />
    </UserInputTemplate>
  );
}

export function OnboardingConfirmation(props: Props) {
  const { data, error, loading, refetch } = useCustomerOccupationQuery();
  // Skipped for an opened account, which brings its answers with it. `form` is then undefined and
  // the query does not count as loading.
  const saved = useGetInvestmentOnboardingFormQuery({ skip: Boolean(props.onboardedData) });
  const form = saved.data?.getInvestmentOnboardingForm;
  // The answers begin with the customer's own details.
  const isWaitingForDetails = useBriefWait(useGetCustomerQuery().loading);
  const isWaitingForNames = useIsWaitingForCountryNames();
  // A form already at hand keeps the page in place while the query is loading; only a first load
  // without data shows the wheel.
  const isWaitingForForm = saved.loading && !form;
  if (loading || isWaitingForForm || isWaitingForDetails || isWaitingForNames) return <FullscreenLoadingWheel />;
  // A failed or empty form query is caught through the missing form, not through `error`, which
  // belongs to the occupation query. With `onboardedData` no form is needed. Trying again
  // refetches both queries, since either may be the one that failed.
  if (!data || error || !(form || props.onboardedData))
    return <FullscreenError refetch={() => Promise.all([refetch(), saved.refetch()])} />;
  return <Confirmation {...props} occupation={data.customer.occupation} form={form} />;
}

/**
 * The read-only view sets its own background through `page`, while the application gets the same
 * colour through a prop of the template.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  sections: { gap: Spacings.M, padding: Spacings.L },
  ticks: {
    gap: Spacings.M,
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.L,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
