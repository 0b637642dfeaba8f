/*
 * Lets the customer choose an amount and a tenor, prices the pair and saves it as a draft. Amount
 * and tenor live in the shared application context, while the allowed range comes from a query
 * that must answer before the form appears. Only a complete choice within that range is sent for
 * pricing, and only a price enables the button. Pressing it hands the pair to useSaveBalconDraft,
 * which also moves the flow on.
 */
import '../texts';
import '../../common/review/texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { inWholeHkd } from '../../../common/loanAmounts';
import { useAmountError } from '../../common/calculator/useAmountError';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { PricingRows } from '../../common/PricingRows';
import { BalconStepLoader } from '../frame/BalconStepLoader';
import { BalconUserInputTemplate } from '../frame/BalconUserInputTemplate';
import { BalconApplicationDataContext } from '../frame/balconContexts';
import { stepStyles } from '../frame/stepStyles';
import {
  BALCON_MULTIPLY_FACTOR,
  BalconApplicationLoanCalculatorAmountInput,
  BalconApplicationLoanCalculatorTenorInput,
} from './calculatorInputs';
import { useBalconLoanCalculatorInputRangeUseCase, useBalconLoanPricingUseCase } from './calculatorUseCases';
import { useSaveBalconDraft } from './useSaveBalconDraft';

export function BalconApplicationLoanCalculatorScreen() {
  const t = useTranslation();
  // Kept in the context rather than in this screen, so other steps can fill in the amount and
  // tenor or read them.
  const { amount, setAmount, tenor, setTenor } = use(BalconApplicationDataContext);
  const range = useBalconLoanCalculatorInputRangeUseCase();
  // Runs before the range is known too, since hooks may not come after the early return below.
  const amountError = useAmountError(amount, range.data, BALCON_MULTIPLY_FACTOR);
  // Set only when amount and tenor are both there and not zero, the range has loaded and the
  // amount has no error. The range is tested by itself because a missing error proves nothing
  // before the limits are known.
  const choice = amount && tenor && range.data && !amountError ? { amount, tenor } : undefined;
  // Skipped while there is no valid choice, so half-typed or out-of-range amounts are not sent for
  // a price.
  const price = useBalconLoanPricingUseCase({ amount, tenor, skip: !choice });
  const { saveDraft, isSaving, errorAlert } = useSaveBalconDraft();
  if (!range.data) return <BalconStepLoader {...range} />;

  // Matters only once there is a choice without a price. Before that the card shows the 'empty'
  // text, whatever this says.
  const waiting = price.hasError ? 'failed' : 'loading';
  // Handed to whichever of the three texts is shown, so that a translation can name the limits.
  const bounds = { min: inWholeHkd(range.data.min), max: inWholeHkd(range.data.max) };

  // The figures card shows the price rows when there is a price, otherwise one of the texts
  // 'empty', 'loading' or 'failed'. The button to try again needs both a choice and a failed
  // price, as without a choice there is no request to repeat.
  return (
    <BalconUserInputTemplate
      title={<PersonalLoanScreenTitle title={t('personalLoan.balcon.application.calculator.title')} />}
      useDefaultVerticalPadding={false}
      primaryBtn={{
        label: t('personalLoan.balcon.application.next'),
        isDisabled: !price.data,
        isLoading: isSaving,
        // The check narrows the type for saveDraft and keeps a press without a valid choice from
        // sending anything.
        onPress: () => choice && saveDraft(choice.amount, choice.tenor),
      }}
    >
      <View style={stepStyles.column}>
        <FieldGroup>
          <BalconApplicationLoanCalculatorAmountInput
            amount={amount}
            setAmount={setAmount}
            amountError={amountError}
            minAmount={range.data.min}
          />
        </FieldGroup>
        <BalconApplicationLoanCalculatorTenorInput
          selectedTenor={tenor}
          setTenor={setTenor}
          tenorOptions={range.data.tenors}
        />
        <PersonalLoanCard containerStyle={styles.figures}>
          {price.data ? (
            <PricingRows pricing={price.data} />
          ) : (
            <Text type="Label1LightGrey700" textAlign="center" aria-live="polite">
              {t(`personalLoan.balcon.application.calculator.price.${choice ? waiting : 'empty'}`, bounds)}
            </Text>
          )}
          <SpokenValue>
            {price.data && `${t('personalLoan.figures.monthly')} ${inHkd(price.data.monthlyRepaymentAmount)}`}
          </SpokenValue>
          {choice && price.hasError && (
            <Button type="tertiary" size="SM" label={t('common.tryAgain')} onPress={price.refetch} />
          )}
        </PersonalLoanCard>
        <Text type="Label2LightGrey700" textAlign="center">
          {t('personalLoan.balcon.application.calculator.note')}
        </Text>
      </View>
      {errorAlert}
    </BalconUserInputTemplate>
  );
}

const styles = StyleSheet.create({
  // As high as its five rows, so that the page stands still while a price is on its way.
  figures: { gap: Spacings.S, justifyContent: 'center', minHeight: 182 },
});
