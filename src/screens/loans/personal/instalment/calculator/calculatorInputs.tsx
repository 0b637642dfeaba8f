/*
 * Draws the two inputs of the instalment calculator: a field for the amount and a grid of terms to
 * pick from. Neither keeps a value of its own; the chosen amount and term come in as props and
 * changes go back through the setters. Both wrap parts shared with other personal loan calculators
 * and add this flow's texts and layout.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { formatDecimal } from '#/components/numbers/decimalText';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { PersonalLoanApplicationLoanCalculatorAmountInput } from '../../common/calculator/PersonalLoanApplicationLoanCalculatorAmountInput';
import { PersonalLoanApplicationLoanCalculatorTenorOption } from '../../common/calculator/PersonalLoanApplicationLoanCalculatorTenorOption';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';

/**
 * An undefined amount means that nothing is entered, and the setter accepts it too, so a field can
 * be cleared. The range may also be missing, and then there is neither a hint nor a minimum.
 */
type AmountProps = {
  amount: number | undefined;
  setAmount: (amount: number | undefined) => void;
  amountError: string | undefined;
  amountRange: { min: number; max: number } | undefined;
};

export function PersonalInstalmentLoanApplicationLoanCalculatorAmountInput({ amountRange, ...input }: AmountProps) {
  const t = useTranslation();
  // The limits are formatted without decimals. With no range the hint is undefined, and as the
  // error text below is made from it, an error couldn't show its words either.
  const hint =
    amountRange &&
    t('personalLoan.topup.application.calculator.label.hint', {
      min: formatDecimal(amountRange.min, 0),
      max: formatDecimal(amountRange.max, 0),
    });
  // The props after the spread win, so the caller's error message never reaches the field: it only
  // decides whether the hint is shown as the error. Helper text and error therefore read the same,
  // and the limits stay in view either way.
  return (
    <View style={styles.amount}>
      <PersonalLoanApplicationLoanCalculatorAmountInput
        {...input}
        // It stands there from the start, so that an error moves nothing away from a press.
        helperText={hint}
        amountError={input.amountError && hint}
        title={t('personalLoan.topup.application.calculator.label.amount', { currency: CurrencyCode.HKD })}
        minAmount={amountRange?.min}
        multiplyFactor={1000}
      />
    </View>
  );
}

type OptionProps = { tenor: number; isSelected: boolean; onPress: (tenor: number) => void };

function PersonalInstalmentLoanApplicationLoanCalculatorTenorOption({ tenor, isSelected, onPress }: OptionProps) {
  const t = useTranslation();
  // Each space becomes a line break, so a label such as "24 months" puts the number above its unit
  // and fits a narrow cell. A label without spaces stays on one line.
  const label = t('personalLoan.topup.application.calculator.option.tenor', { tenor: String(tenor) });
  return (
    <PersonalLoanApplicationLoanCalculatorTenorOption
      label={label.replaceAll(' ', '\n')}
      isSelected={isSelected}
      onPress={() => onPress(tenor)}
      pressableStyle={styles.tenor}
    />
  );
}

type TenorProps = { tenors: readonly number[]; selectedTenor: number | undefined; setTenor: (tenor: number) => void };

/**
 * The terms serve as keys, so the list must not repeat one. Selection is by equal value: with no
 * term chosen, or one that isn't on the list, no option is marked. The title is used twice, as the
 * visible heading and as the name of the radio group for screen readers.
 */
export function PersonalInstalmentLoanApplicationLoanCalculatorTenorInput({
  tenors,
  selectedTenor,
  setTenor,
}: TenorProps) {
  const t = useTranslation();
  const title = t('personalLoan.topup.application.calculator.label.tenor');
  return (
    <>
      <PersonalLoanScreenTitle title={title} />
      <View role="radiogroup" aria-label={title} style={styles.tenors}>
        {tenors.map((tenor) => (
          <PersonalInstalmentLoanApplicationLoanCalculatorTenorOption
            key={tenor}
            tenor={tenor}
            isSelected={tenor === selectedTenor}
            onPress={setTenor}
          />
        ))}
      </View>
    </>
  );
}

/**
 * A width of 25% puts four terms in a row and wraps the rest, so six make a row of four and a row
 * of two. Each cell pads itself by XS, and the group's side padding is smaller by that much: (L −
 * XS) + XS = L, which lines the options up with the amount field. Change the cell's padding and
 * the group's together.
 */
const styles = StyleSheet.create({
  amount: { paddingHorizontal: Spacings.L },
  tenors: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: Spacings.XS,
    paddingHorizontal: Spacings.L - Spacings.XS,
  },
  tenor: { width: '25%', padding: Spacings.XS },
});
