/*
 * Asks for the purpose of the loan and leads on to the confirmation. The choice is written
 * straight to the shared context, where the confirmation's presenter picks it up for display and
 * submission. Nothing is sent to the bank from here, so this step has no loading or error state.
 */
import '../../common/texts';
import '../texts';
import { use } from 'react';
import { View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanPurposeList } from '../../common/LoanPurposeList';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { PersonalLoanType } from '../../common/personalLoanEnums';
import { BalconUserInputTemplate } from '../frame/BalconUserInputTemplate';
import { BalconApplicationDataContext } from '../frame/balconContexts';
import { stepStyles } from '../frame/stepStyles';

/**
 * Keeps no state of its own: the context holds the purpose, so a choice made earlier in the flow
 * is still selected when the customer comes back.
 */
function useBalconApplicationLoanPurposeScreenPresenter() {
  const { loanPurpose, setLoanPurpose } = use(BalconApplicationDataContext);
  function onPressNext() {
    // Repeats the condition of the disabled button, so the confirmation is not opened from here
    // without a purpose.
    if (loanPurpose) NavigationService.navigateWithParams(Routes.BalconApplicationConfirmationScreen);
  }
  // Derived on every render, so the button is enabled as soon as a purpose is set.
  return { loanPurpose, setLoanPurpose, onPressNext, isNextDisabled: !loanPurpose };
}

export function BalconApplicationLoanPurposeScreen() {
  const t = useTranslation();
  const { loanPurpose, setLoanPurpose, onPressNext, isNextDisabled } = useBalconApplicationLoanPurposeScreenPresenter();
  // The loan type is passed to the list along with the current purpose, and the context's setter
  // takes the change directly.
  return (
    <BalconUserInputTemplate
      title={<PersonalLoanScreenTitle title={t('personalLoan.application.loanPurpose.title')} />}
      useDefaultVerticalPadding={false}
      primaryBtn={{
        label: t('personalLoan.balcon.application.next'),
        isDisabled: isNextDisabled,
        onPress: onPressNext,
      }}
    >
      <View style={stepStyles.column}>
        <LoanPurposeList
          loanPurpose={loanPurpose}
          handleLoanPurposeChange={setLoanPurpose}
          loanType={PersonalLoanType.BALANCE_CONSOLIDATION}
        />
      </View>
    </BalconUserInputTemplate>
  );
}
