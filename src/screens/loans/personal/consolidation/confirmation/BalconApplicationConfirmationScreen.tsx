/*
 * Shows the whole application for a last check and submits it. The outer screen runs the presenter
 * and gives its submission to SubmissionFrame, while Review draws the page from the rest. Review
 * also fetches the application's details, because the loan terms come from there and not from the
 * context. Nothing is shown for review until the applicant's answers and the terms are both
 * present. After a successful submission the steps are replaced by the submitted screen.
 */
import '#/core/errors/codes/texts';
import '../texts';
import { use } from 'react';
import { View } from 'react-native';
import { useCustomerOccupationDescription } from '#/components/occupation/useCustomerOccupationDescription';
import { joinFacts } from '#/components/strings/joinFacts';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { Routes } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { usePersonalLoanApplicationDetailsUseCase } from '../../application/usePersonalLoanApplicationDetailsUseCase';
import { PersonalLoanCoolingOffPeriodDisclaimerSection } from '../../common/PersonalLoanCoolingOffPeriodDisclaimerSection';
import { PersonalLoanKfsChip } from '../../common/PersonalLoanKfsChip';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { PersonalLoanType } from '../../common/personalLoanEnums';
import {
  PersonalLoanApplicationConfirmationDebtDeclarationSection,
  PersonalLoanApplicationConfirmationLoanPurposeSection,
  PersonalLoanApplicationConfirmationOfficeDetailsSection,
  PersonalLoanApplicationConfirmationOtherInfoSection,
} from '../../common/review/confirmationSections';
import { PersonalLoanApplicationConfirmationReviewSectionCard } from '../../common/review/PersonalLoanApplicationConfirmationReviewSectionCard';
import { BalconStepLoader } from '../frame/BalconStepLoader';
import { BalconUserInputTemplate } from '../frame/BalconUserInputTemplate';
import { BalconApplicationDataContext } from '../frame/balconContexts';
import { stepStyles } from '../frame/stepStyles';
import { useReplaceSteps } from '../frame/useReplaceSteps';
import { AppliedLoanCard } from './AppliedLoanCard';
import { useBalconApplicationConfirmationScreenPresenter } from './useBalconApplicationConfirmationScreenPresenter';

/**
 * Derived from the hook, so a field added to the presenter reaches Review without a second
 * declaration.
 */
type Presenter = ReturnType<typeof useBalconApplicationConfirmationScreenPresenter>;

/**
 * The fields of the presenter that are not named here stay together in page: loading, errors and
 * the submission.
 */
function Review({ balconApplicationData: applicant, occupationData, loanPurpose, ...page }: Presenter) {
  const t = useTranslation();
  const { applicationId = '' } = use(BalconApplicationDataContext);
  // The bank's terms, not the calculator's: a resumed application has not passed it.
  const details = usePersonalLoanApplicationDetailsUseCase({ applicationId });
  // The first line is the employment status and any others describe the job. This hook, like those
  // above, must run before the early returns below.
  const [status, ...job] = useCustomerOccupationDescription(occupationData).getOccupationDescriptionLines();
  // Undefined until the details arrive, which keeps the loader up even when the applicant's data
  // came first.
  const terms = details.data?.terms;

  // The presenter sets refetch only when one of its own queries failed, so its presence is the
  // error test. It comes first because the data would be missing as well, and the loader below
  // would then offer the state of the wrong query.
  if (page.refetch) return <BalconStepLoader hasError refetch={page.refetch} />;
  // The details query passes its own state to the loader, so a failure to fetch the terms can be
  // shown and retried there.
  if (page.isPageLoading || !applicant || !terms) return <BalconStepLoader {...details} />;

  // Failed page queries have returned above, so hasError in the footer can only mean a refused
  // submission. A named obstacle is shown first, then the text for changed answers, then the
  // general one. In the employment card, lines such as ['Employed', 'Clerk', 'Retail'] give the
  // label 'Employed' with the other two joined as its value, while ['Retired'] alone becomes a
  // value without a label.
  return (
    <BalconUserInputTemplate
      title={<PersonalLoanScreenTitle title={t('personalLoan.balcon.application.confirmation.title')} />}
      useDefaultVerticalPadding={false}
      footerChildren={
        page.hasError && (
          <Text type="Label1LightNegative" textAlign="center" role="alert" mb="S">
            {page.obstacle
              ? `${page.obstacle.title}\n${page.obstacle.description}`
              : t(
                  page.isOutdated
                    ? 'errors.ANSWERS_CHANGED.description'
                    : 'personalLoan.balcon.application.confirmation.failed',
                )}
          </Text>
        )
      }
      primaryBtn={{
        label: t('personalLoan.balcon.application.confirmation.submit'),
        isLoading: page.isSubmissionInProgress,
        onPress: page.submitBalconApplication,
      }}
    >
      <View style={stepStyles.column}>
        <AppliedLoanCard amount={terms.loanAmount} tenor={terms.tenor} />
        <PersonalLoanApplicationConfirmationLoanPurposeSection loanPurpose={loanPurpose} />
        <PersonalLoanApplicationConfirmationReviewSectionCard
          heading={t('personalLoan.balcon.application.confirmation.employment')}
          items={job.length > 0 ? [{ label: status, value: joinFacts(job) }] : [{ value: status ?? '' }]}
        />
        <PersonalLoanApplicationConfirmationOfficeDetailsSection {...applicant} />
        <PersonalLoanApplicationConfirmationDebtDeclarationSection {...applicant} />
        <PersonalLoanApplicationConfirmationOtherInfoSection {...applicant} />
        <PersonalLoanCoolingOffPeriodDisclaimerSection />
        <PersonalLoanKfsChip loanType={PersonalLoanType.BALANCE_CONSOLIDATION} />
      </View>
    </BalconUserInputTemplate>
  );
}

/**
 * The presenter is called here and not in Review, since the frame around Review needs the
 * submission too.
 */
export function BalconApplicationConfirmationScreen() {
  const leave = useLeaveFlow();
  const replaceSteps = useReplaceSteps();
  // Replacing the steps, rather than adding a screen, keeps the customer from going back to a form
  // that has already been submitted.
  const presenter = useBalconApplicationConfirmationScreenPresenter({
    onSucceed: () => replaceSteps(Routes.BalconApplicationSubmittedScreen),
  });
  return (
    <SubmissionFrame submission={presenter.submission} onLeave={leave}>
      <Review {...presenter} />
    </SubmissionFrame>
  );
}
