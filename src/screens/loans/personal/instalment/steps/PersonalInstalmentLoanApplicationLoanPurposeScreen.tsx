/*
 * Step in which the customer picks what the loan is for. The choice is written to the flow's
 * context as soon as it is made, so it is still selected on coming back, and the confirmation step
 * shows it. Going on sends the choice to analytics and opens the debt declaration.
 */
import '../texts';
import '../../common/texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import { LoanPurposeList } from '../../common/LoanPurposeList';
import { PersonalInstalmentLoanApplicationDataContext } from '../frame/contexts';
import { PersonalInstalmentLoanUserInputTemplate } from '../frame/InstalmentStep';

function usePersonalInstalmentLoanApplicationLoanPurposeScreenPresenter() {
  const { loanPurpose, setLoanPurpose } = use(PersonalInstalmentLoanApplicationDataContext);
  // Tracks on leaving the step, not on each selection, so a change of mind within the list is not
  // reported. Going back and on again reports once more.
  function onPressNext() {
    Tagger.track(lendingTaggings[LendingEventNames.PLOAN_INSTALMENT_LOAN_PURPOSE], { purpose: loanPurpose ?? '' });
    NavigationService.navigateWithParams(Routes.PersonalInstalmentLoanApplicationDebtDeclarationScreen);
  }
  return { loanPurpose, setLoanPurpose, onPressNext };
}

export function PersonalInstalmentLoanApplicationLoanPurposeScreen() {
  const t = useTranslation();
  const { loanPurpose, setLoanPurpose, onPressNext } = usePersonalInstalmentLoanApplicationLoanPurposeScreenPresenter();
  // The button stays disabled until a purpose is chosen, so the tracked event normally has one.
  return (
    <PersonalInstalmentLoanUserInputTemplate
      title={t('personalLoan.application.loanPurpose.title')}
      primaryBtn={{ label: t('personalLoan.topup.application.next'), isDisabled: !loanPurpose, onPress: onPressNext }}
    >
      <View style={styles.list}>
        <LoanPurposeList loanPurpose={loanPurpose} handleLoanPurposeChange={setLoanPurpose} />
      </View>
    </PersonalInstalmentLoanUserInputTemplate>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: Spacings.L } });
