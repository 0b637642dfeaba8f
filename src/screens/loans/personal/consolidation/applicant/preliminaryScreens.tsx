/*
 * Runs the preliminary check of a consolidation application and shows its result. The first screen
 * lists what the check is based on and starts it; the second reads the verdict from its route
 * parameters and either leads on to the employment details or shows an obstacle page. A refusal
 * and a failure take different ways: a refusal is an answer and gets the result page, while a
 * failed request opens an alert on the first screen.
 */
import '../texts';
import '../../common/review/texts';
import { use } from 'react';
import { View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { invalidatePersonalLoanApplicationsCache } from '#/domain/loans/cacheInvalidation';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import { describeObstacle, reasonsOf } from '#/domain/loans/obstacles/useBorrowingObstacle';
import { LoanPicture } from '../../../common/steps/LoanPicture';
import { useApplicantIdentity } from '../../common/applicant/applicantUseCases';
import { FigureRow } from '../../common/FigureRow';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { useRunBalconPreliminaryCheckMutation } from '../consolidation.generated';
import { BalconStepLoader } from '../frame/BalconStepLoader';
import { BalconUserInputTemplate } from '../frame/BalconUserInputTemplate';
import { BalconApplicationDataContext } from '../frame/balconContexts';
import { stepStyles } from '../frame/stepStyles';
import { useReplaceSteps } from '../frame/useReplaceSteps';
import { BalconApplicationPreliminaryConfirmationResidentialDetailsCard } from './BalconApplicationPreliminaryConfirmationResidentialDetailsCard';

/**
 * Holds the whole course of the check: the request, the navigation after an answer and the alert
 * after a failure. The caller has to render `errorAlert`, or a failure goes unseen.
 */
function usePreliminaryCheck(applicationId: string) {
  const t = useTranslation();
  const runInFront = useRunInFront();
  const [run, { loading }] = useRunBalconPreliminaryCheckMutation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const replaceSteps = useReplaceSteps();

  async function send() {
    const { data, error } = await run({ variables: { applicationId } });
    // No data means no verdict, so the error is thrown on to `showFailure`. A refusal does not
    // come this way: it has data, with `hasPassed` false.
    if (!data) throw error;
    const { hasPassed } = data.runBalconPreliminaryCheck;
    // Done for both verdicts and before the result is shown, since either one can change what the
    // cached applications say.
    invalidatePersonalLoanApplicationsCache();
    // Both functions are called with the same route and parameters. A pass is an ordinary
    // navigation to the next page, while a refusal goes through `replaceSteps`.
    const show = hasPassed ? NavigationService.navigateWithParams : replaceSteps;
    // The verdict travels in the route's parameters, so the result page needs no request of its
    // own.
    runInFront(() => show(Routes.BalconApplicationPreliminaryResultScreen, { hasPassed }));
  }

  // Prefers the reasons that came with the error, which say what stands in the way of borrowing.
  // With an empty list it falls back to the translation of the error code.
  function showFailure(error: unknown) {
    const { errorCode, additionalData } = toAppError(error);
    const reasons = reasonsOf(additionalData);
    openErrorAlert(reasons.length > 0 ? describeObstacle(t, reasons) : { errorCodeToTranslate: errorCode });
  }

  // The catch belongs to `check`, so the button can call it without handling a rejection.
  return { check: () => send().catch(showFailure), isChecking: loading, errorAlert };
}

export function BalconApplicationPreliminaryConfirmationScreen() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // The page has two sources: amount, term and type of residence belong to the application, while
  // name, birthday, email and address belong to the customer.
  const { applicationId = '', amount, tenor, residentialType } = use(BalconApplicationDataContext);
  const { data: customer, ...identity } = useApplicantIdentity();
  const { check, isChecking, errorAlert } = usePreliminaryCheck(applicationId);
  // Stands after all the hooks, because React needs them to run in the same order at each render,
  // with or without a customer.
  if (!customer) return <BalconStepLoader {...identity} />;

  // An amount or term that is absent or 0 leaves out its row instead of showing an empty figure.
  // The ternaries with null matter here: with `&&`, a 0 would itself be rendered, and React Native
  // does not allow bare text outside a text component.
  return (
    <BalconUserInputTemplate
      title={<PersonalLoanScreenTitle title={t('personalLoan.balcon.application.preliminaryConfirmation.title')} />}
      useDefaultVerticalPadding={false}
      primaryBtn={{
        label: t('personalLoan.balcon.application.preliminaryConfirmation.check'),
        isLoading: isChecking,
        onPress: check,
      }}
    >
      <View style={stepStyles.column}>
        <PersonalLoanCard containerStyle={stepStyles.rows}>
          {amount ? <FigureRow label={t('personalLoan.figures.amount')} value={inHkd(amount)} /> : null}
          {tenor ? (
            <FigureRow label={t('personalLoan.figures.tenor')} value={t('personalLoan.figures.months', { tenor })} />
          ) : null}
          <FigureRow
            label={t('personalLoan.balcon.application.preliminaryConfirmation.name')}
            value={customer.fullName}
          />
          <FigureRow
            label={t('personalLoan.balcon.application.preliminaryConfirmation.birthday')}
            value={formatStatementDate(customer.dateOfBirth, dates)}
          />
          <FigureRow
            label={t('personalLoan.balcon.application.preliminaryConfirmation.email')}
            value={customer.email}
          />
        </PersonalLoanCard>
        <BalconApplicationPreliminaryConfirmationResidentialDetailsCard
          residentialAddress={customer.residentialAddress?.fullAddress ?? ''}
          residentialType={residentialType}
        />
        <Text type="Label2LightGrey700">{t('personalLoan.balcon.application.preliminaryConfirmation.consent')}</Text>
      </View>
      {errorAlert}
    </BalconUserInputTemplate>
  );
}

/**
 * Shows one of two pages, depending on `hasPassed` alone.
 */
export function BalconApplicationPreliminaryResultScreen({
  route,
}: ScreenProps<'BalconApplicationPreliminaryResultScreen'>) {
  const t = useTranslation();
  const leave = useLeaveFlow();
  // The verdict is a plain yes or no, so there are no reasons to list. Closing the page leaves the
  // flow.
  if (!route.params.hasPassed) return <BorrowingObstaclePage reasons={[]} onClose={leave} />;
  return (
    <BalconUserInputTemplate
      centerVertically
      imageComponent={<LoanPicture image="ploanApplicationPreliminaryResultSuccess" />}
      title={t('personalLoan.balcon.application.preliminaryResult.title')}
      description={t('personalLoan.balcon.application.preliminaryResult.description')}
      primaryBtn={{
        label: t('personalLoan.balcon.application.next'),
        // The full application starts here, with the employment details as its first step; the
        // office, the household and the debts follow.
        onPress: () => NavigationService.navigateWithParams(Routes.BalconApplicationEmploymentDetailsScreen),
      }}
    />
  );
}
