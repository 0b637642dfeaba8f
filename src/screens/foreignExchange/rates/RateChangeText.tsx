import './texts';
import { Decimal } from 'decimal.js';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';

export function getRateChange(rates: readonly { rate: number }[]): number | undefined {
  const [first, last] = [rates[0], rates.at(-1)];
  return first && last && Decimal.div(last.rate, first.rate).minus(1).times(100).toDecimalPlaces(2).toNumber();
}

export function RateChangeText({ rates }: { rates: readonly { rate: number }[] }) {
  const t = useTranslation();
  const change = getRateChange(rates);
  if (change === undefined) return null;
  const [sign, type] =
    change > 0
      ? (['+', 'Label2MediumPositive'] as const)
      : change < 0
        ? (['−', 'Label2MediumNegative'] as const)
        : (['', 'Label2LightGrey700'] as const);
  return (
    <Text type={type} hasTabularFigures>
      {t('accounts.fx.rates.change', { change: `${sign}${Math.abs(change).toFixed(2)}%` })}
    </Text>
  );
}
