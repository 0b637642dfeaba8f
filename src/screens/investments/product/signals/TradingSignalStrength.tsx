/*
 * Draws a boxed summary of one score: its direction and strength in words, the bar with its dot,
 * and the two directions named under the bar's ends. The words and the dot come from the same
 * score, so they agree on the direction.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getDirectionKey, getSignalStrength } from './signalScores';
import { TradingSignalBar } from './TradingSignalBar';

/**
 * Takes a plain number, so a caller with a nullable score has to check it first, as
 * TechnicalAnalysisModule does.
 */
export function TradingSignalStrength({ score }: { score: number }) {
  const t = useTranslation();
  // Empty for 0 and for a middling score such as 5; the row then holds the direction alone.
  const strength = getSignalStrength(score, t);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text type="Label1BoldBlack">{t(getDirectionKey(score))}</Text>
        {strength ? <Text type="Label1MediumGrey700">{strength}</Text> : null}
      </View>
      <TradingSignalBar score={score} />
      <View style={styles.row}>
        <Text type="Label2LightGrey700">{t('investments.tradingSignal.direction.down')}</Text>
        <Text type="Label2LightGrey700">{t('investments.tradingSignal.direction.up')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Spacings.S,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey300,
    borderRadius: 12,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M },
});
