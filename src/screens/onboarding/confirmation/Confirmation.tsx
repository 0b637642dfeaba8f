/*
 * Lets the applicant review everything they entered before sending the application. Identity,
 * application, answers and loan are loaded separately, and the page appears only when all of them
 * are known. Edit buttons lead to the screens that own the answers, and the main button submits
 * through useSubmitApplication. If the customer has given credit consent, the credit terms must
 * also be agreed to first.
 */
import './texts';
import '../loan/texts';
import { StyleSheet, View } from 'react-native';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { amountWithCurrency } from '#/components/numbers/money';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useGetFullOnboardingCustomerQuery } from '#/domain/onboarding/onboarding.generated';
import { useHideFlowBar } from '../flow/flowBar';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useGetApplicantIdentityQuery } from '../identity/identity.generated';
import { useLoanAskedFor } from '../loan/loanAskedFor';
import { useAnswerSections } from '../questions/review/useAnswerSections';
import { CreditTnCFooterContent } from './CreditTnCFooterContent';
import { ReferLine, ResponsibleBorrowingReminder } from './confirmationBlocks';
import { ReviewSection } from './ReviewSection';
import { useSubmitApplication } from './useSubmitApplication';

export function Confirmation() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const dispatch = useTypedDispatch();
  const identity = useGetApplicantIdentityQuery();
  const application = useGetFullOnboardingCustomerQuery();
  const answers = useAnswerSections();
  const loan = useLoanAskedFor();
  // No loan is a valid answer, so missing data counts as known once the query has neither failed
  // nor is still loading. Data already loaded counts even if a later refetch fails.
  const isLoanKnown = loan.data !== undefined || !(loan.isLoading || loan.hasError);
  const isAgreed = useTypedSelector(({ credit }) => credit.areCreditTermsAndKeyFactsAgreed);
  // Consent that is null or not loaded yet counts as no credit.
  const hasCredit = application.data?.customer.creditConsent === true;
  // Reloads all four sources together, for the retry button as well as for useSubmitApplication,
  // so the page doesn't mix fresh and old answers.
  const refetch = () => Promise.all([identity.refetch(), application.refetch(), answers.refetch(), loan.refetch()]);
  // Passed along with the submission, as the version of the answers shown on this page.
  const version = application.data?.customer.answersVersion;
  const { submission, onPress, overlays } = useSubmitApplication({ version, hasCredit, refetch });
  const isBusy = useIsStepBusy() || submission.isSubmitting;
  // The flow bar is hidden while the submission has a page of its own to show.
  useHideFlowBar(submission.page !== undefined);

  // Ends in the customer itself when every condition holds, and in something falsy otherwise. An
  // empty list of sections counts as not ready.
  const person = application.data && answers.sections.length > 0 && isLoanKnown && identity.data?.customer;
  if (!person) {
    // Errors matter only while something is missing; a failed refetch doesn't take away a page
    // that can still be shown. Without an error, the wheel covers the wait.
    return identity.error || application.error || answers.hasError || loan.hasError ? (
      <ErrorBlock onRetryPress={refetch} />
    ) : (
      <CenteredLoadingWheel />
    );
  }

  const { phoneNumber } = person;
  // Values may be missing, such as a Chinese name; ReviewSection leaves out those rows, so no
  // check is needed here.
  const aboutYou = [
    { label: t('onboarding.confirmation.name'), value: person.fullName },
    { label: t('onboarding.confirmation.chineseName'), value: person.chineseName },
    {
      label: t('onboarding.confirmation.dateOfBirth'),
      value: dates.getLocalisedFormat('dayMonthYear', person.dateOfBirth),
    },
    { label: t('onboarding.confirmation.idNumber'), value: person.idCardNumber },
    {
      label: t('onboarding.confirmation.phoneNumber'),
      value: phoneNumber && formatPhoneNumber(phoneNumber.countryCode, phoneNumber.number),
    },
  ];

  // With credit, complete answers but no agreement leave the button disabled; without credit, the
  // agreement is ignored. While busy, the edit buttons and the credit checkbox are disabled too,
  // so nothing can be changed during a submission. The identity section has no edit button, and
  // the email row has an empty label because the section title already says it. Leaving the
  // submission logs the customer out.
  return (
    <SubmissionFrame submission={submission} onLeave={() => void dispatch(logoutCustomer())}>
      <UserInputTemplate
        title={t('onboarding.confirmation.title')}
        description={t('onboarding.confirmation.description')}
        primaryBtn={{
          label: t('onboarding.confirmation.cta'),
          isDisabled: !answers.isComplete || (hasCredit && !isAgreed),
          isLoading: isBusy,
          onPress,
        }}
        topContent={hasCredit && <CreditTnCFooterContent isDisabled={isBusy} />}
      >
        <View style={styles.sections}>
          <ReviewSection title={t('onboarding.confirmation.identity')} rows={aboutYou} />
          <ReviewSection
            title={t('onboarding.confirmation.email')}
            rows={[{ label: '', value: person.email }]}
            isDisabled={isBusy}
            onEdit={() => NavigationService.navigateWithParams(Routes.UpdateApplicantEmail)}
          />
          {loan.data && (
            <ReviewSection
              title={t('onboarding.confirmation.loan')}
              rows={[
                {
                  label: t('onboarding.loanEstimation.amount'),
                  value: amountWithCurrency(loan.data.principalAmount, 'HKD'),
                },
                {
                  label: t('onboarding.loanEstimation.tenor'),
                  value: t('onboarding.loanEstimation.months', { months: loan.data.tenor }),
                },
              ]}
              isDisabled={isBusy}
              onEdit={() => NavigationService.navigateWithParams(Routes.OnboardingLoanEstimationCalculatorScreen)}
            />
          )}
          {answers.sections.map(({ id, title, rows, editRoute }) => (
            <ReviewSection
              key={id}
              title={title}
              rows={rows}
              isDisabled={isBusy}
              onEdit={() => NavigationService.navigateWithParams(editRoute)}
            />
          ))}
          {hasCredit && <ReferLine />}
          {hasCredit && <ResponsibleBorrowingReminder />}
        </View>
      </UserInputTemplate>
      {overlays}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({ sections: { gap: Spacings.SM, marginHorizontal: Spacings.L } });
