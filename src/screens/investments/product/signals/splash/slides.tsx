/*
 * Holds the first and last slides of the introduction. The first draws one indicator for each
 * horizon from the sample scores, and the last draws numbered tips in boxes. Both are plain
 * functions of constants and translations, with no state and no props, so the pager can render
 * them by slide name alone.
 */
import '../../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TradingSignalIndicator } from '../../../lists/signals/TradingSignalIndicator';
import { getTechnicalSummaryScoreFromChartType, HORIZONS } from '../signalScores';
import { SAMPLE_QUOTE } from './sampleQuote';
import { boxColors } from './slideStyles';

/**
 * The order sets the printed numbers, and each name is also the end of a text key. Renaming an
 * entry therefore needs a matching text.
 */
const TIPS = ['combine', 'accuracy', 'decide'] as const;

/**
 * Reads the sample through the same lookup as real summaries, which gives -1, 0 and 1 from the
 * shortest horizon to the longest. The three indicators thus cover down, neutral and up.
 */
export function IntroSlide() {
  const t = useTranslation();
  return (
    <View>
      <Text type="BodyLightGrey700" textAlign="center">
        {t('investments.tradingSignal.splash.intro.description')}
      </Text>
      <View style={styles.indicators}>
        {HORIZONS.map((horizon) => (
          <TradingSignalIndicator
            key={horizon}
            title={t(`investments.tradingSignal.horizon.${horizon}`)}
            score={getTechnicalSummaryScoreFromChartType(SAMPLE_QUOTE.technicalSummary, horizon)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The tag number is the index plus one, so "combine" gets 1. It is passed as a string to fill the
 * placeholder.
 */
export function TipsSlide() {
  const t = useTranslation();
  return (
    <View style={styles.tips}>
      {TIPS.map((tip, index) => (
        <View key={tip} style={[styles.tip, boxColors]}>
          <View style={styles.tag}>
            <Text type="Label3BoldWhite">
              {t('investments.tradingSignal.splash.tips.tag', { number: String(index + 1) })}
            </Text>
          </View>
          <Text type="Label1LightBlack">{t(`investments.tradingSignal.splash.tips.${tip}`)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The tag is taken out of the layout and pinned to the corner of its box, so the larger top
 * padding of the tip is what keeps the text from running under it. Its top left radius matches the
 * 6 of the box; with another value the corners would not line up.
 */
const styles = StyleSheet.create({
  indicators: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, marginTop: 60 },
  tips: { gap: Spacings.M },
  tip: { padding: Spacings.M, paddingTop: Spacings.XL, borderWidth: 1, borderRadius: 6 },
  tag: {
    position: 'absolute',
    left: 0,
    top: 0,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.XXS,
    borderTopLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: Colors.Primary.blue,
  },
});
