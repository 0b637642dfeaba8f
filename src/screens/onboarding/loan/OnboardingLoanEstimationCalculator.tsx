/*
 * Lets an applicant set a loan amount and tenor with two sliders and see the estimated cost before
 * going on. Slider values live in local state, debounced copies of them drive the estimate query,
 * and its answer is shown only while it belongs to the current sliders. The first movement also
 * sets `hasMoved`, which starts the change from the introductory title to the estimate title.
 * Continue hands the pair to `keepLoanEstimate`; values in the store from earlier become the
 * starting point when the component mounts again.
 */
import './texts';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { amountWithCurrency } from '#/components/numbers/money';
import { Slider } from '#/components/slider/Slider';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { keepLoanEstimate } from './keepLoanEstimate';
import { LoanEstimate } from './LoanEstimate';
import { useGetCashLoanOnboardingEstimateQuery } from './loan.generated';
import { AMOUNT_STEP, type StartingValues } from './startingValues';
import { useOnboardingLoanEstimationCalculatorAnimations } from './useOnboardingLoanEstimationCalculatorAnimations';

const PICTURE_SIZE = 147;

/**
 * The defaults in `bounds` are read only on mount, as initial state, while the minimum and maximum
 * values apply on every render. The parent therefore has to mount this once the real starting
 * values are known.
 */
export function OnboardingLoanEstimationCalculator(bounds: StartingValues) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  // `null` here means that no values have been kept yet. In that case the sliders start at the
  // defaults and the introductory title shows; otherwise the earlier values return and `hasMoved`
  // starts as true.
  const earlier = useTypedSelector(({ app }) => app.loanOnboardingEstimatedCalculatorValues);
  const [amount, setAmount] = useState(earlier?.amount ?? bounds.defaultAmount);
  const [tenor, setTenor] = useState(earlier?.tenor ?? bounds.defaultTenor);
  const [hasMoved, setHasMoved] = useState(earlier !== null);
  const { bottom } = useSafeAreaInsets();
  const isTall = useDimensions().selectOnScreenHeightSize({ LARGE: true, MEDIUM: false, SMALL: false });

  // Debounced so that dragging a slider does not send a request for every step it passes.
  const input = { amount: useDebouncedValue(amount), tenor: useDebouncedValue(tenor) };
  const { data, error, refetch } = useGetCashLoanOnboardingEstimateQuery({
    variables: { input },
    context: { allowRequestWithoutAuth: true },
  });
  // Hides an answer that no longer fits the sliders. If the amount goes from 50,000 to 60,000,
  // `input.amount` is still 50,000 until the debounce catches up, so the estimate is undefined,
  // the skeleton shows and Continue is disabled. Without this comparison the old repayment would
  // stand beside the new amount.
  const estimate = input.amount === amount && input.tenor === tenor ? data?.cashLoanOnboardingEstimate : undefined;

  const motion = useOnboardingLoanEstimationCalculatorAnimations(hasMoved);
  const { titleMoveUp, estimationTitleMoveUp, fadeIn, contentHeight } = motion;
  const { animatedTitleTranslateY, animatedTitleTranslateYForEstimation } = motion;
  // Shared values are read with `get()` inside the style worklets, so the animation can run
  // without rendering this component again.
  const title = useAnimatedStyle(() => ({
    opacity: titleMoveUp.get(),
    transform: [{ translateY: animatedTitleTranslateY.get() }],
  }));
  const estimationTitle = useAnimatedStyle(() => ({
    opacity: estimationTitleMoveUp.get(),
    transform: [{ translateY: animatedTitleTranslateYForEstimation.get() }],
  }));
  const sheet = useAnimatedStyle(() => ({ transform: [{ translateY: contentHeight.get() }] }));
  const content = useAnimatedStyle(() => ({ opacity: fadeIn.get() }));

  // Wraps a setter so that both sliders also report the first movement. `hasMoved` is never set
  // back, and setting it to true again changes nothing.
  const change = (set: (value: number) => void) => (value: number) => {
    setHasMoved(true);
    set(value);
  };
  // One description per slider, so label, range and handler stay together and both are drawn by
  // the same markup. `getLabel` serves the visible value and the slider alike, which keeps the two
  // in agreement.
  const choices = [
    {
      label: t('onboarding.loanEstimation.amount'),
      getLabel: (value: number) => amountWithCurrency(value, 'HKD', 0),
      slider: { minValue: bounds.minAmount, maxValue: bounds.maxAmount, stepSize: AMOUNT_STEP, value: amount },
      onValueChange: change(setAmount),
    },
    {
      label: t('onboarding.loanEstimation.tenor'),
      // The tenor is counted in whole months, matching its `stepSize` of 1.
      getLabel: (months: number) => t('onboarding.loanEstimation.months', { months }),
      slider: { minValue: bounds.minTenor, maxValue: bounds.maxTenor, stepSize: 1, value: tenor },
      onValueChange: change(setTenor),
    },
  ];

  // Both titles stay mounted for the animation, with the second laid over the first, and
  // `aria-hidden` leaves just the current one to screen readers. The bottom padding is the larger
  // of the safe area inset and `Spacings.M`, not their sum, so a phone without an inset still has
  // a margin. Continue can send `amount` and `tenor` directly, because an estimate exists only
  // when the debounced pair equals them.
  return (
    <>
      <View style={styles.header}>
        {isTall && <Image aria-hidden source={getImage('onboardingJourneyTypeLoan')} style={styles.picture} />}
        <View style={styles.titles}>
          <Animated.View aria-hidden={hasMoved} style={title}>
            <Text type="H2BoldWhite" role="heading">
              {t('onboarding.loanEstimation.title')}
            </Text>
          </Animated.View>
          <Animated.View aria-hidden={!hasMoved} style={[StyleSheet.absoluteFill, estimationTitle]}>
            <Text type="H2BoldWhite" role="heading">
              {t('onboarding.loanEstimation.estimateTitle')}
            </Text>
          </Animated.View>
        </View>
      </View>
      <Animated.View style={[styles.sheet, sheet]}>
        <Animated.View style={[styles.content, { paddingBottom: Math.max(bottom, Spacings.M) }, content]}>
          <ScrollView contentContainerStyle={styles.fields}>
            {choices.map(({ label, getLabel, slider, onValueChange }) => (
              <View key={label}>
                <View style={styles.row}>
                  <Text type="Label1LightGrey700">{label}</Text>
                  <Text type="H4BoldBlack" hasTabularFigures>
                    {getLabel(slider.value)}
                  </Text>
                </View>
                <Slider
                  {...slider}
                  aria-label={label}
                  getLabel={getLabel}
                  isDisabled={isBusy}
                  onValueChange={onValueChange}
                />
              </View>
            ))}
            {error ? (
              <ErrorBlock imageSize="MODULE" onRetryPress={() => refetch()} />
            ) : (
              <LoanEstimate estimate={estimate} />
            )}
            <Text type="Label2LightGrey700" textAlign="center">
              {t('onboarding.loanEstimation.note')}
            </Text>
          </ScrollView>
          <Button
            mx="L"
            label={t('common.cta.continue')}
            isDisabled={!estimate}
            isLoading={isBusy}
            onPress={() => void dispatch(keepLoanEstimate({ amount, tenor }))}
          />
        </Animated.View>
      </Animated.View>
    </>
  );
}

/**
 * `overflow: 'hidden'` on `titles` clips the headings as they slide in and out. The first heading
 * gives that box its height, as the second is positioned absolutely.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, padding: Spacings.L, paddingTop: 0 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  titles: { flex: 1, overflow: 'hidden' },
  sheet: {
    flex: 1,
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  content: { flex: 1 },
  fields: { gap: Spacings.SM, padding: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
});
