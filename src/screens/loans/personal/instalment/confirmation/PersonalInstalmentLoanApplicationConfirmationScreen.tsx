/*
 * Last step before a loan application is sent: it shows the answers gathered in the flow's context
 * and submits them on confirmation. The submission hook reports back through two callbacks. An
 * outcome resets navigation to the outcome screen; a failure either opens a refusal popup here or
 * goes to that same screen with the reasons. Closing the popup leads back to the calculator, so a
 * refused customer picks an amount again before confirming.
 */
import '../texts';
import '../../../common/steps/texts';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { inHkd } from '#/components/numbers/inHkd';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { reasonsOf } from '#/domain/loans/obstacles/useBorrowingObstacle';
import { LoanRefusalPopup } from '../../../common/errors/LoanRefusalPopup';
import { haveTermsChanged, LoanOnCardErrorCodes } from '../../../common/errors/loanErrorCodes';
import { FigureRow } from '../../common/FigureRow';
import { getLoanPurposeTranslation } from '../../common/LoanPurposeList';
import { PersonalLoanConfirmationCard } from '../../common/PersonalLoanCard';
import { PersonalLoanCoolingOffPeriodDisclaimerSection } from '../../common/PersonalLoanCoolingOffPeriodDisclaimerSection';
import { PersonalLoanKfsChip } from '../../common/PersonalLoanKfsChip';
import { PersonalLoanType } from '../../common/personalLoanEnums';
import type { ApplicationOutcome } from '../../common/submission/useSubmitLoanApplicationAbstractUseCase';
import { PersonalInstalmentLoanApplicationDataContext } from '../frame/contexts';
import { PersonalInstalmentLoanUserInputTemplate } from '../frame/InstalmentStep';
import { useCreatePersonalInstalmentLoanApplicationUseCase } from '../submission/useCreatePersonalInstalmentLoanApplicationUseCase';
import { LoanDetailsSection } from './LoanDetailsSection';

/**
 * Literal types let each name serve both as a key of the debt form and as the ending of a
 * translation key. The order here is the order of the rows.
 */
const DEBTS = ['monthlySecuredDebt', 'monthlyUnsecuredDebt', 'totalUnsecuredDebt'] as const;

export function PersonalInstalmentLoanApplicationConfirmationScreen() {
  const t = useTranslation();
  const navigation = useNavigation();
  const leaveFlow = useLeaveFlow();
  // The pricing has a tenor of its own. On confirmation, amount and tenor are named after the
  // pricing is spread, so the values from this context are the ones sent.
  const { amount, tenor, pricingData, loanPurpose, debtForm } = use(PersonalInstalmentLoanApplicationDataContext);

  const popup = useIsVisible();
  // Error code behind the popup. It is set before the popup is shown, so that the popup has its
  // reason when it opens.
  const [refusal, setRefusal] = useState<string>();

  /** The calculator shows the price that holds now. */
  function chooseAgain() {
    // Hides the popup and then goes back to the calculator step instead of opening a second one on
    // top.
    popup.hide();
    NavigationService.popTo(Routes.PersonalInstalmentLoanApplicationCalculatorScreen);
  }

  // The outcome takes the place of all steps, so that no way back leads to this button.
  function showOutcome(applicationOutcome?: ApplicationOutcome, obstacles?: readonly string[]) {
    // Either argument may be missing. With reasons the outcome screen shows the obstacle page;
    // with neither an outcome nor reasons it falls back to the page for a failed submission.
    const name = Routes.PersonalInstalmentLoanApplicationOutcomeScreen;
    navigation.dispatch(CommonActions.reset({ routes: [{ name, params: { applicationOutcome, obstacles } }] }));
  }

  // Does the sending and exposes its state as `submission`, which drives both the frame around the
  // page and the loading state of the button.
  const { submitLoanApplication, submission } = useCreatePersonalInstalmentLoanApplicationUseCase({
    onOutcome: (outcome) => showOutcome(outcome),
    onFailed({ errorCode, additionalData }) {
      // Changed terms and an earlier application are explained on this screen, and the customer
      // can choose again. Other errors end the flow on the outcome screen, with the reasons read
      // from the additional data.
      if (haveTermsChanged(errorCode) || errorCode === LoanOnCardErrorCodes.AppliedAlready) {
        setRefusal(errorCode);
        popup.show();
      } else showOutcome(undefined, reasonsOf(additionalData));
      // Runs after both branches, so the configuration and pricing are fetched anew whether the
      // customer returns to the calculator or moves on to the outcome.
      invalidateCacheAndRefetchQueries(['personalLoanConfiguration', 'personalLoanPricing']);
    },
  });

  // An amount or tenor of 0 counts as absent, like undefined, and leaves an empty step with just
  // the bar. The check has to stay below the hooks, since React needs them called in the same
  // order on each render, and it narrows the types for everything after it.
  if (!amount || !tenor || !pricingData) return <PersonalInstalmentLoanUserInputTemplate />;

  // The only way here leads through agreeing to the terms.
  const confirm = () =>
    submitLoanApplication({ ...pricingData, ...debtForm, amount, tenor, loanPurpose, tncConsent: true });

  // The purpose row is left out when no purpose was chosen, while debts of 0 still get their rows.
  // The popup sits beside the page inside the frame, and its only exit is choosing again.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={leaveFlow}
      headline={<Amount fontSize="l" amount={amount} currencyLabel={CurrencyCode.HKD} />}
      // The earlier application may have been declined, so nothing is said to have been carried out.
      wording={{
        earlierDone: { title: t('loanOnCard.earlier.title'), description: t('loanOnCard.earlier.description') },
      }}
    >
      <PersonalInstalmentLoanUserInputTemplate
        title={t('personalLoan.topup.application.confirmation.title')}
        primaryBtn={{
          label: t('personalLoan.topup.application.confirmation.submit'),
          isLoading: submission.isSubmitting,
          onPress: confirm,
        }}
      >
        <View style={styles.content}>
          <LoanDetailsSection amount={amount} pricing={pricingData} />
          <PersonalLoanConfirmationCard style={styles.answers}>
            {loanPurpose && (
              <FigureRow
                label={t('personalLoan.topup.application.confirmation.purpose')}
                value={t(getLoanPurposeTranslation(loanPurpose))}
              />
            )}
            {DEBTS.map((debt) => (
              <FigureRow
                key={debt}
                label={t(`personalLoan.topup.application.confirmation.${debt}`)}
                value={inHkd(debtForm[debt])}
              />
            ))}
          </PersonalLoanConfirmationCard>
          <PersonalLoanKfsChip loanType={PersonalLoanType.INSTALMENT_LOAN} />
          <PersonalLoanCoolingOffPeriodDisclaimerSection />
        </View>
      </PersonalInstalmentLoanUserInputTemplate>
      <LoanRefusalPopup isVisible={popup.isVisible} errorCode={refusal} onClose={chooseAgain} />
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.M, paddingHorizontal: Spacings.L },
  answers: { gap: Spacings.S },
});
