/*
 * Lets the customer type a target price next to the live rate and reports it as units sold for one
 * bought. The typed number is kept as it was entered, turned by turnRate and compared with the
 * live rate on each render, so a tick alone can make a target usable or unusable.
 */
import './texts';
import '../liveRate/texts';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { formatRate } from '#/domain/fx/rates/useRateInfo';
import { LiveRateLine } from '../liveRate/LiveRateInfo';
import { useLiveRate } from '../liveRate/useLiveRate';
import { getMaxDecimalPlacesFromRate, LARGEST_RATE, turnRate } from './targetRate';

/** Of the field with its helper text. */
const FIELD_HEIGHT = 96;

type Props = {
  buyCurrency: CurrencyCode;
  sellCurrency: CurrencyCode;
  /** Units sold for one bought; nothing unless it is better than the live rate. */
  onChange: (targetRate: number | undefined) => void;
};

/** Typed the way round in which the rate is at least one. The live rate ticks in here alone. */
export function TargetRateField({ onChange, ...pair }: Props) {
  const t = useTranslation();
  const live = useLiveRate({ ...pair, includesMargin: true });
  // Keeps the direction along with the number, so that a live rate crossing 1 does not change what
  // an already typed price means.
  const [typed, setTyped] = useState<{ value: number; isInverse: boolean }>();
  const rate = live.liveRate?.rate;
  // Before anything is typed, the live rate decides. At 0.125 USD sold per HKD the field is
  // inverse and shows 8 HKD for 1 USD; at 8 it is shown as it stands.
  const isInverse = typed?.isInverse ?? (rate !== undefined && rate < 1);
  const [one, unit] = isInverse ? [pair.sellCurrency, pair.buyCurrency] : [pair.buyCurrency, pair.sellCurrency];
  const shownRate = rate && turnRate(rate, isInverse);

  // An empty field and a typed 0 both give no target, which also keeps turnRate from dividing by
  // zero.
  const target = typed?.value ? turnRate(typed.value, isInverse) : undefined;
  // Fewer units sold is better, in both directions. With a live rate of 0.125, typing 10 gives 0.1
  // and passes, while typing 5 gives 0.2 and is refused. On screen that reads as having to go
  // above 8, hence the two error texts.
  const isMetAlready = target !== undefined && rate !== undefined && target >= rate;
  const usable = isMetAlready ? undefined : target;
  // Calls the latest onChange without making it a dependency, so a new callback from the parent
  // does not cause another report.
  const report = useEffectEvent(onChange);
  useEffect(() => report(usable), [usable]);

  // Once a price has been typed the input stays, even if the live rate goes missing; the helper
  // text then shows a dash.
  if (!shownRate && !typed) {
    return (
      <View style={styles.room}>
        <LiveRateLine {...pair} live={live} />
      </View>
    );
  }

  const liveText = shownRate ? `${formatRate(shownRate)} ${unit}` : '–';
  return (
    <KRVNumericInput
      title={t('accounts.fx.targetPrice.field', { currency: one })}
      unit={unit}
      value={typed?.value}
      onChangeNumber={(value) => setTyped(value === undefined ? undefined : { value, isInverse })}
      decimalPlace={getMaxDecimalPlacesFromRate(shownRate)}
      maxValue={LARGEST_RATE}
      helperText={t('accounts.fx.targetPrice.live', { rate: liveText })}
      errorMessage={
        isMetAlready
          ? t(isInverse ? 'accounts.fx.targetPrice.error.above' : 'accounts.fx.targetPrice.error.below', {
              rate: liveText,
            })
          : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ room: { minHeight: FIELD_HEIGHT, justifyContent: 'center' } });
