/*
 * Draws a legend for the trading signals: a caption and, beside it, the up and down arrows with
 * their meanings. The arrows are the same components that the small indicators use, at the same
 * size, so the legend matches what the rows show.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SMALL_SVG_SIZE } from './TradingSignalIndicator';
import { BearishSign, BullishSign, type SignalSign } from './TradingSignalSigns';

/**
 * Holds text keys rather than texts, because translation happens when the component renders. The
 * label also serves as the React key, so no two entries may share one.
 */
const SIGNS: readonly { Sign: SignalSign; label: TextKey }[] = [
  { Sign: BullishSign, label: 'investments.tradingSignalSimplified.bullish' },
  { Sign: BearishSign, label: 'investments.tradingSignalSimplified.bearish' },
];

/** Says above a list what the signs of its rows mean. */
export function TradingSignalInfoSummary() {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      <Text type="Label2LightGrey700">{t('investments.tradingSignalSimplified.summary')}</Text>
      <View style={styles.signs}>
        {SIGNS.map(({ Sign, label }) => (
          <View key={label} style={styles.pill}>
            <Sign size={SMALL_SVG_SIZE} />
            <Text type="Label3MediumGrey700">{t(label)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The row may wrap, so on a narrow screen the arrows move below the caption instead of being
 * squeezed beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
  signs: { flexDirection: 'row', gap: Spacings.S },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    minHeight: 16,
    paddingHorizontal: Spacings.S,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.Supporting.grey500,
    borderRadius: 8,
  },
});
