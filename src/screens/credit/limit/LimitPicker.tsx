import './texts';
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { inHkd } from '#/components/numbers/inHkd';
import { Slider } from '#/components/slider/Slider';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type LimitRange = { min: number; max: number; step: number };

export const isInLimitRange = (amount: number | undefined, { min, max, step }: LimitRange): amount is number =>
  amount !== undefined && amount >= min && amount <= max && Decimal.mod(amount, step).isZero();

type Props = { range: LimitRange; value: number | undefined; onChange: (limit: number | undefined) => void };

export function LimitPicker({ range, value, onChange }: Props) {
  const t = useTranslation();
  const { min, max, step } = range;
  const label = t('lending.creditLimit.new');
  const rangeText = t('lending.creditLimit.range', { min: inHkd(min), max: inHkd(max), step: inHkd(step) });

  return (
    <Card disableShadow mx="L" mt="M">
      <View style={styles.picker}>
        <HeadlineAmountInput
          label={label}
          currency={CurrencyCode.HKD}
          value={value}
          onChange={onChange}
          isDisabled={min === max}
          errorMessage={value === undefined || isInLimitRange(value, range) ? undefined : rangeText}
        />
        {min < max && (
          <Slider
            aria-label={label}
            minValue={min}
            maxValue={max}
            stepSize={step}
            value={Math.min(Math.max(value ?? min, min), max)}
            onValueChange={onChange}
            getLabel={inHkd}
          />
        )}
      </View>
    </Card>
  );
}

/** Amounts beside their names. One that cannot be worked out yet shows a dash. */
export function LimitFigures({ rows }: { rows: readonly [title: string, amount: number | undefined][] }) {
  return (
    <Card disableShadow mx="L" my="M">
      <View style={styles.figures}>
        {rows.map(([title, amount]) => (
          <View key={title} style={styles.row}>
            <Text type="Label2LightGrey700">{title}</Text>
            <Text type="Label1BoldBlack" hasTabularFigures>
              {amount === undefined ? '–' : inHkd(amount)}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picker: { gap: Spacings.M, padding: Spacings.M },
  figures: { gap: Spacings.SM, padding: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
});
