/*
 * Asks for the applicant's debts and, from a tenant, the monthly rent, then saves them and goes on
 * to the loan purpose. The outer screen waits for the saved answers before it mounts the form,
 * which starts from them. A press on the button either saves at once or first opens an alert about
 * the repayment amounts, whose confirmation leads to the same `send`.
 */
import '../texts';
import '#/domain/loans/debts/texts';
import '../../common/review/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { DebtRepaymentAmountAlertPopup } from '#/domain/loans/debts/DebtRepaymentAmountAlertPopup';
import type { ApplicantData } from '../../common/applicant/applicantMappers';
import { useIncomeDetailsUseCase } from '../../common/applicant/applicantUseCases';
import { DebtForm, useDebtForm } from '../../common/DebtForm';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { PersonalLoanResidentialType } from '../../common/personalLoanEnums';
import { BalconStepLoader } from '../frame/BalconStepLoader';
import { BalconUserInputTemplate } from '../frame/BalconUserInputTemplate';
import { stepStyles } from '../frame/stepStyles';
import { useBalconApplicationCustomerDataUseCase } from './balconCustomerData';
import { shouldShowRepaymentAmountAlert } from './shouldShowRepaymentAmountAlert';
import { useSaveStep } from './useSaveStep';

/**
 * Upper limit of the rent field, in Hong Kong dollars.
 */
const LARGEST_RENT = 9_999_999;

function PersonalLoanDebtDeclaration({ saved }: { saved: ApplicantData }) {
  const t = useTranslation();
  const form = useDebtForm(saved);
  // Undefined means not answered, and keeps a tenant from going on. A rent of 0 counts as an
  // answer.
  const [rent, setRent] = useState(saved.monthlyRentalExpenses);
  // The button stays disabled while the income loads, so that a quick press cannot skip the
  // alert's check. If loading ends without an income there is nothing to compare with, and the
  // press saves directly.
  const { incomeDetails, isLoading: isIncomeLoading } = useIncomeDetailsUseCase();
  const income = incomeDetails?.monthlyIncome;
  const alert = useIsVisible();
  const { save, isSaving, errorAlert } = useSaveStep(() =>
    NavigationService.navigateWithParams(Routes.BalconApplicationLoanPurposeScreen),
  );
  // The zeros only feed the alert. What is saved is `form.debts` itself, and the button is
  // disabled for as long as that is undefined.
  const { monthlySecuredDebt: secured = 0, monthlyUnsecuredDebt: unsecured = 0 } = form.debts ?? {};
  // Taken from the saved answers: the type of residence is not asked on this page.
  const isTenant = saved.residentialType === PersonalLoanResidentialType.RENTED;

  // Reached from the button and from the alert's confirmation, so it hides the alert first; on the
  // direct path that changes nothing. Someone who does not rent sends no rent, even if an earlier
  // answer still sits in the state.
  function send() {
    alert.hide();
    void save({ ...form.debts, monthlyRentalExpenses: isTenant ? rent : undefined });
  }

  return (
    <BalconUserInputTemplate
      title={<PersonalLoanScreenTitle title={t('personalLoan.balcon.application.debts.title')} />}
      description={t('lending.debtDeclaration.balcon.description')}
      descriptionFontType="Label1LightGrey700"
      useDefaultVerticalPadding={false}
      primaryBtn={{
        label: t('personalLoan.balcon.application.next'),
        isDisabled: !form.debts || isIncomeLoading || (isTenant && rent === undefined),
        isLoading: isSaving,
        onPress: income !== undefined && shouldShowRepaymentAmountAlert(income, secured, unsecured) ? alert.show : send,
      }}
    >
      <View style={styles.debts}>
        <DebtForm form={form} isDisabled={isSaving} />
      </View>
      {isTenant && (
        <View style={[stepStyles.column, styles.rent]}>
          <FieldGroup>
            <KRVNumericInput
              title={t('personalLoan.application.confirmation.sections.debtDeclare.rental')}
              unit={CurrencyCode.HKD}
              value={rent}
              maxValue={LARGEST_RENT}
              isDisabled={isSaving}
              onChangeNumber={setRent}
            />
          </FieldGroup>
        </View>
      )}
      <DebtRepaymentAmountAlertPopup
        isVisible={alert.isVisible}
        securedDebtAmount={secured}
        unsecuredDebtAmount={unsecured}
        onConfirm={send}
        onCancel={alert.hide}
      />
      {errorAlert}
    </BalconUserInputTemplate>
  );
}

/**
 * The form copies `saved` into its state on its first render only, so it must not be mounted
 * before the data is there.
 */
export function BalconApplicationDebtDeclarationScreen() {
  const { balconApplicationData: saved, ...status } = useBalconApplicationCustomerDataUseCase();
  return saved ? <PersonalLoanDebtDeclaration saved={saved} /> : <BalconStepLoader {...status} />;
}

const styles = StyleSheet.create({ debts: { marginTop: Spacings.M }, rent: { paddingTop: Spacings.S } });
