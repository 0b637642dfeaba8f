/*
 * Adapts the shared personal loan amount and tenor inputs to balance consolidation. The amount
 * input adds a title in Hong Kong dollars and a fixed multiply factor. The tenor input lays the
 * offered tenors out as a grid of radio options whose column count depends on the window width.
 * Neither input keeps a value of its own: the selection comes in through props and changes go out
 * through the setters.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { PersonalLoanApplicationLoanCalculatorAmountInput } from '../../common/calculator/PersonalLoanApplicationLoanCalculatorAmountInput';
import { PersonalLoanApplicationLoanCalculatorTenorOption } from '../../common/calculator/PersonalLoanApplicationLoanCalculatorTenorOption';

/** The customer types the full amount. */
export const BALCON_MULTIPLY_FACTOR = 1;

/**
 * The limit itself still gives three: a width of 400 makes 3 per row, 401 makes 4.
 */
const getTenorOptionsPerRow = (windowWidth: number) => (windowWidth > 400 ? 4 : 3);

/**
 * An undefined amount stands for an empty field, in what is shown as well as in what is reported
 * back.
 */
type AmountProps = {
  amount: number | undefined;
  setAmount: (amount: number | undefined) => void;
  amountError: string | undefined;
  minAmount: number;
};

/**
 * Title and factor come after the spread props, so a caller cannot replace them by accident.
 */
export function BalconApplicationLoanCalculatorAmountInput(props: AmountProps) {
  const t = useTranslation();
  return (
    <PersonalLoanApplicationLoanCalculatorAmountInput
      {...props}
      title={t('personalLoan.balcon.application.calculator.label.amount', { currency: CurrencyCode.HKD })}
      multiplyFactor={BALCON_MULTIPLY_FACTOR}
    />
  );
}

type OptionProps = { tenor: number; isSelected: boolean; onPress: () => void };

/**
 * Reads the window width itself, so the cell is sized anew when the window changes, for instance
 * on rotation.
 */
function BalconApplicationLoanCalculatorTenorOption({ tenor, ...option }: OptionProps) {
  const t = useTranslation();
  const perRow = getTenorOptionsPerRow(useDimensions().width);
  const label = t('personalLoan.balcon.application.calculator.option.tenor', { tenor: String(tenor) });
  // The width is a share of the row: 4 per row gives 25%, 3 gives about 33.3%. Each space in the
  // label becomes a line break, so a text like "12 months" would stand on two lines in the narrow
  // cell.
  return (
    <View style={[styles.cell, { width: `${100 / perRow}%` }]}>
      <PersonalLoanApplicationLoanCalculatorTenorOption {...option} label={label.replaceAll(' ', '\n')} />
    </View>
  );
}

type TenorProps = { selectedTenor?: number; setTenor: (tenor: number) => void; tenorOptions: readonly number[] };

/**
 * The options follow the order of tenorOptions. Each tenor is also the React key, so the list must
 * not hold the same one twice. Without a selectedTenor no option is marked.
 */
export function BalconApplicationLoanCalculatorTenorInput({ selectedTenor, setTenor, tenorOptions }: TenorProps) {
  const t = useTranslation();
  const label = t('personalLoan.balcon.application.calculator.label.tenor');
  return (
    <Animated.View
      entering={FadeInDown.duration(Theme.duration.calm)}
      exiting={FadeOutDown.duration(Theme.duration.quick)}
    >
      <Text type="Label2LightGrey700" textAlign="center" mb="XS">
        {label}
      </Text>
      <View role="radiogroup" aria-label={label} style={styles.grid}>
        {tenorOptions.map((tenor) => (
          <BalconApplicationLoanCalculatorTenorOption
            key={tenor}
            tenor={tenor}
            isSelected={tenor === selectedTenor}
            onPress={() => setTenor(tenor)}
          />
        ))}
      </View>
    </Animated.View>
  );
}

/**
 * The grid's negative side margin cancels the padding of the outer cells, which lines the options
 * up with the content around them while the gaps between them remain.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -Spacings.XS },
  cell: { padding: Spacings.XS },
});
