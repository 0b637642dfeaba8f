/*
 * Asks for total net assets with a slider over a fixed list of amounts. The caller's amount is
 * turned into a position for the slider and the label, and a move is turned back into an amount
 * for the caller. An effect also reports the amount on show while there is no answer, so that
 * going on without touching the slider still leaves one.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getProjectedValueFromSliderValue,
  getSliderValueFromProjectedValue,
} from '#/components/slider/projectedValues';
import { Slider } from '#/components/slider/Slider';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import type { Journey } from '#/core/log/logTags';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useQuestionVersionedTranslation } from '../questions/useQuestionTitle';
import { FullScreenWrapper } from './FullScreenWrapper';
import type { NumberViewProps } from './QuestionViewProps';
import {
  loggerContext,
  SLIDER_AMOUNTS,
  SLIDER_STEPS_PROPS,
  sliderLabelExtractor,
  TOTAL_NET_ASSET_CURRENCY,
} from './totalNetAssets';

type Props = NumberViewProps & { journey?: Journey };

/**
 * The ends carry their sign into the label: 50,000 reads "<50,000" and 500,000 reads "500,000+",
 * each followed by the currency.
 */
const getLabel = (position: number) => `${sliderLabelExtractor(position)} ${TOTAL_NET_ASSET_CURRENCY}`;

export function TotalNetAssetsInputView({
  version,
  isFullScreen = true,
  value,
  shouldUseUpdateTitle,
  ctaButtonProps,
  onValueChange,
  journey = loggerContext.journey,
}: Props) {
  const { title } = useQuestionVersionedTranslation(Q.TotalNetAssets, value, version, shouldUseUpdateTitle);
  const position = getSliderValueFromProjectedValue(value ?? 0, SLIDER_AMOUNTS);

  // The journey passed in replaces the default one for logging here; the amount does not depend on
  // it.
  const move = (to: number) =>
    onValueChange(getProjectedValueFromSliderValue(to, SLIDER_AMOUNTS, { ...loggerContext, journey }));

  // The slider rests on its first amount, which nobody could choose by moving it.
  const answerAsShown = useEffectEvent(() => move(position));
  // Runs on mount and when the value changes, so an answer that is cleared later is filled in
  // again. The effect event reads the current position and callback without being a dependency, so
  // a new onValueChange on each render does not report again.
  useEffect(() => {
    // 0 counts as no answer here, along with null and undefined.
    if (!value) answerAsShown();
  }, [value]);

  return (
    <FullScreenWrapper isFullScreen={isFullScreen} title={title} primaryBtn={ctaButtonProps}>
      <View style={styles.body}>
        <Text type="H1BoldBlack" textAlign="center" hasTabularFigures aria-live="polite">
          {getLabel(position)}
        </Text>
        <Slider {...SLIDER_STEPS_PROPS} value={position} onValueChange={move} getLabel={getLabel} aria-label={title} />
      </View>
    </FullScreenWrapper>
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.L, marginHorizontal: Spacings.L, marginTop: Spacings.XL } });
