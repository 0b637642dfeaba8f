import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { Amount, type AmountProps } from './Amount';
import './texts';

const REWARD_UNITS = {
  ZEPHYR: 'common.amount.unit.miles',
  LUMEN_POINTS: 'common.amount.unit.points',
} as const;

type Props = Omit<AmountProps, 'currencyLabel'> & {
  /** A currency code, "ZEPHYR" for airline miles or "LUMEN_POINTS" for club points. */
  denomination: string;
};

/** What stands behind an amount, and its decimal places where they are not those of a currency. */
export function getUnit(t: TranslationFunction, denomination: string, amount: AmountProps['amount']) {
  if (denomination !== 'ZEPHYR' && denomination !== 'LUMEN_POINTS') return { label: denomination };
  const unit = REWARD_UNITS[denomination];
  return { label: t(Math.abs(Number(amount)) === 1 ? `${unit}.one` : unit), decimalPlaces: 0 };
}

export function AmountWithDenomination({ denomination, ...props }: Props) {
  const { label, decimalPlaces } = getUnit(useTranslation(), denomination, props.amount);
  return <Amount {...props} currencyLabel={label} forcedDecimalPlaces={props.forcedDecimalPlaces ?? decimalPlaces} />;
}
