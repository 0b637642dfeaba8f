/*
 * Provides the inputs for the condition of a price alert: a target rate, or a direction with a
 * percentage. The rate field keeps the typed number and the live rate to itself and reports a
 * target upwards only when it is usable. The percentage fields hold no state and hand each edit to
 * their parent as a whole new value.
 */
import '../texts';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { FxPriceAlertDirection } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import { getMaxDecimalPlacesFromRate, LARGEST_RATE } from '../../limitOrders/targetRate';
import { LiveRateLine } from '../../liveRate/LiveRateInfo';
import { useLiveRate } from '../../liveRate/useLiveRate';

/**
 * Used both for the message under the field and for the check that blocks the review, so that the
 * two agree.
 */
export const MAX_PERCENTAGE = 50;

export type RateTarget = { targetRate: number; decimalPlaces: number };

/** Reports nothing while the target is the live rate, which ticks in here alone. */
export function AlertRateField({
  onChange,
  ...pair
}: SavedRate & { onChange: (target: RateTarget | undefined) => void }) {
  const t = useTranslation();
  const live = useLiveRate(pair);
  const [typed, setTyped] = useState<number>();
  const decimalPlaces = getMaxDecimalPlacesFromRate(live.liveRate?.rate);
  // Before anything is typed and before a rate has loaded, both sides are undefined and would
  // compare as equal. The first test keeps the empty field from showing the error.
  const isLiveRate = typed !== undefined && typed === live.liveRate?.rate;
  const targetRate = isLiveRate ? undefined : typed;

  // Lets the effect call the newest onChange without depending on it, so a parent that passes a
  // new function on each render does not set off another report.
  const report = useEffectEvent(onChange);
  // Runs only when one of these plain values changes, not on each tick. With 7.8 typed, a live
  // rate of 7.8 reports undefined, and a move to 7.81 reports 7.8 again. An empty field or a zero
  // also reports undefined.
  useEffect(() => report(targetRate ? { targetRate, decimalPlaces } : undefined), [targetRate, decimalPlaces]);

  return (
    <View>
      <KRVNumericInput
        title={t('accounts.fx.priceAlert.field.rate', { currency: pair.buyCurrency })}
        unit={pair.sellCurrency}
        value={typed}
        onChangeNumber={setTyped}
        decimalPlace={decimalPlaces}
        maxValue={LARGEST_RATE}
        errorMessage={isLiveRate ? t('accounts.fx.priceAlert.field.rate.same') : undefined}
      />
      <LiveRateLine {...pair} live={live} />
    </View>
  );
}

/**
 * The direction carries the sign, so a fall of 2% is Down with 2. The percentage is missing until
 * one is typed.
 */
export type RateChange = { direction: FxPriceAlertDirection; targetPercentageChange?: number };

export function AlertChangeFields({ value, onChange }: { value: RateChange; onChange: (value: RateChange) => void }) {
  const t = useTranslation();
  // The input has a maxValue of 100, which leaves room for a figure such as 60 to arrive here and
  // be answered with the message.
  const isTooLarge = (value.targetPercentageChange ?? 0) > MAX_PERCENTAGE;
  return (
    <>
      <TapToggle
        options={[FxPriceAlertDirection.Up, FxPriceAlertDirection.Down].map((key) => ({
          ...commonTabOptionConfig,
          key,
          label: t(`accounts.fx.priceAlert.direction.${key}`),
        }))}
        selectedKey={value.direction}
        onPressTap={(direction) => onChange({ ...value, direction })}
      />
      <KRVNumericInput
        title={t('accounts.fx.priceAlert.field.percentage')}
        unit="%"
        value={value.targetPercentageChange}
        onChangeNumber={(targetPercentageChange) => onChange({ ...value, targetPercentageChange })}
        decimalPlace={2}
        maxValue={100}
        errorMessage={
          isTooLarge ? t('accounts.fx.priceAlert.field.percentage.error', { max: String(MAX_PERCENTAGE) }) : undefined
        }
      />
    </>
  );
}
