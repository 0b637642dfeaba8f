/*
 * Draws a small card for one horizon: its name, a round mark with an arrow or a dash, and a word
 * for the strength. The sign of the score picks the mark and its spoken label, while its size
 * picks the word. A missing score is drawn just as a score of 0.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getDirectionKey, getSignalStrength, type Horizon } from './signalScores';
import { getSignalLook } from './signalStyles';

/**
 * Without onPress the card is disabled but still shown in full.
 */
type Props = { horizon: Horizon; score: number | null | undefined; onPress?: () => void };

/** One horizon's signal in short. */
export function TradingSignalIndicatorCard({ horizon, score, onPress }: Props) {
  const t = useTranslation();
  // The icon is undefined for 0, null and undefined; the small grey bar is drawn in its place.
  const { color, ground, icon } = getSignalLook(score);
  // The mark is given the image role and a label because neither the arrow nor the dash has text.
  // The strength falls back with || since getSignalStrength returns an empty string, which ??
  // would let through.
  return (
    <PressableOpacity onPress={onPress} disabled={!onPress} rootStyle={styles.card} viewStyle={styles.box}>
      <Text type="Label2LightGrey700">{t(`investments.tradingSignal.horizon.${horizon}`)}</Text>
      <View role="img" aria-label={t(getDirectionKey(score))} style={[styles.signal, { backgroundColor: ground }]}>
        {icon ? <Icon name={icon} size={20} color={color} /> : <View style={styles.neutral} />}
      </View>
      {/* A middling signal has no word for its strength, and keeps the room for it. */}
      <Text type="Label2BoldBlack">{getSignalStrength(score, t) || '\u00a0'}</Text>
    </PressableOpacity>
  );
}

/**
 * The radius of 18 is half of the 36 sides, which makes the mark a circle; change them together.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  box: {
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.XS,
    paddingVertical: Spacings.SM,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: 12,
  },
  signal: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  neutral: { width: 12, height: 2, backgroundColor: Colors.Supporting.grey700 },
});
