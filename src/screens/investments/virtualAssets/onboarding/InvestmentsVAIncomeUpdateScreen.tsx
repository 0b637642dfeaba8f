/*
 * Lets the customer correct the monthly income on record, with a confirmation menu before it is
 * saved. The figure and its currency go to a hook, which returns the props of the button and the
 * rows of the menu. Confirming runs the mutation and replaces this screen with the success screen,
 * while a failure leads to an alert on this one.
 */
import './texts';
import { useState } from 'react';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { roundToPrecision } from '#/components/numbers/rounding';
import {
  useGetMonthlyIncomeQuery,
  useUpdateMonthlyIncomeMutation,
} from '#/components/occupation/monthlyIncome.generated';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { MonthlyIncomeQuestionView } from './MonthlyIncomeQuestionView';
import { useInvestmentsVAIncomeUpdate } from './useInvestmentsVAIncomeUpdate';

export function InvestmentsVAIncomeUpdateScreen({ route }: ScreenProps<'InvestmentsVAIncomeUpdateScreen'>) {
  const t = useTranslation();
  const confirmation = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const runInFront = useRunInFront();
  const { data } = useGetMonthlyIncomeQuery({ fetchPolicy: 'network-only' });
  const [updateIncome, { loading }] = useUpdateMonthlyIncomeMutation();
  const stored = data?.customer.occupation;
  // One currency serves the label, the menu and the saved amount. It is HKD until the query has
  // answered, and also when no currency is stored.
  const currency = stored?.avgMonthlyIncomeCurrency ?? 'HKD';
  // Undefined means untouched, null means emptied, and a number is the entry. If the first two
  // were one, the stored income would come back whenever the customer clears the field.
  const [typed, setTyped] = useState<number | null>();
  // This page takes no cents. Other forms do.
  const known = typeof stored?.avgMonthlyIncome === 'number' ? roundToPrecision(stored.avgMonthlyIncome, 0) : undefined;
  // With 25000.4 stored, an untouched field gives 25000 and an emptied one gives undefined. A
  // typed 0 stays 0, as `??` passes over null and undefined alone.
  const income = typed === undefined ? known : (typed ?? undefined);
  const { primaryBtnProps, keyValueItems } = useInvestmentsVAIncomeUpdate(
    loading,
    income === undefined,
    confirmation,
    income,
    currency,
  );

  async function save() {
    try {
      await updateIncome({ variables: { input: { amount: income ?? 0, currency } } });
      confirmation.hide();
      runInFront(() => NavigationService.replace(Routes.InvestmentsVAIncomeUpdateSuccessScreen, route.params ?? {}));
    } catch (error) {
      // The menu closes before the alert opens, so that the two are not up together.
      confirmation.hide();
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
    }
  }

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <MonthlyIncomeQuestionView
        primaryBtnProps={primaryBtnProps}
        monthlyIncome={income}
        currency={currency}
        onValueChange={(value) => setTyped(value ?? null)}
      />
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={confirmation.isVisible}
        isLoading={loading}
        onClose={confirmation.hide}
        menuTitle={t('investments.va.monthlyIncome.confirm.title')}
        keyValues={keyValueItems}
        primaryButton={{ label: t('common.cta.confirm'), onPress: () => void save() }}
      />
      {errorAlert}
    </>
  );
}
