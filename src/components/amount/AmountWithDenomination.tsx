import { useTranslation } from '#/core/texts/useTranslation';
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

export function AmountWithDenomination({ denomination, ...props }: Props) {
  const t = useTranslation();
  if (denomination !== 'ZEPHYR' && denomination !== 'LUMEN_POINTS')
    return <Amount {...props} currencyLabel={denomination} />;
  const unit = REWARD_UNITS[denomination];
  const isOne = Math.abs(Number(props.amount)) === 1;
  return (
    <Amount
      {...props}
      currencyLabel={t(isOne ? `${unit}.one` : unit)}
      forcedDecimalPlaces={props.forcedDecimalPlaces ?? 0}
    />
  );
}
