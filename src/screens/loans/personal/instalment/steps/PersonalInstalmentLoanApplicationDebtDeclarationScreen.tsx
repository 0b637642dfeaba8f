/*
 * Step in which the customer declares existing debts. The form starts from earlier answers if
 * there are any, and its result goes to the flow's context, from where the confirmation step shows
 * and submits it.
 */
import '../texts';
import '#/domain/loans/debts/texts';
import { use } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { DebtForm, useDebtForm } from '../../common/DebtForm';
import { NO_DEBTS, PersonalInstalmentLoanApplicationDataContext } from '../frame/contexts';
import { PersonalInstalmentLoanUserInputTemplate } from '../frame/InstalmentStep';

export function PersonalInstalmentLoanApplicationDebtDeclarationScreen() {
  const t = useTranslation();
  const { debtForm, setDebtForm } = use(PersonalInstalmentLoanApplicationDataContext);
  // The zeros that the flow starts with are not the customer's answers.
  const form = useDebtForm(debtForm === NO_DEBTS ? undefined : debtForm);

  // Stores the debts before navigating, since the confirmation screen gets them from the context
  // and not as params. The guard mirrors the disabled button and narrows the type for the setter.
  function next() {
    if (!form.debts) return;
    setDebtForm(form.debts);
    NavigationService.navigateWithParams(Routes.PersonalInstalmentLoanApplicationConfirmationScreen);
  }

  return (
    <PersonalInstalmentLoanUserInputTemplate
      title={t('lending.debtDeclaration.title')}
      description={t('lending.debtDeclaration.description')}
      primaryBtn={{ label: t('personalLoan.topup.application.next'), isDisabled: !form.debts, onPress: next }}
    >
      <DebtForm form={form} />
    </PersonalInstalmentLoanUserInputTemplate>
  );
}
