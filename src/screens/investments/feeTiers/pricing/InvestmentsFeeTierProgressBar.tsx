/*
 * Sets the tiers along a horizontal track, each at the percentage that
 * TIER_PROGRESS_BAR_STYLE_CONFIG_MAP gives it. Two tiers steer the look independently: the one on
 * show gets the mark, while the customer's own decides how far the track is filled.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';
import { INVESTMENT_TIER_ID_ORDERED_LIST, type RankedTier, TIER_NAMES } from '../tiers';
import { TIER_PROGRESS_BAR_STYLE_CONFIG_MAP } from './tierLooks';

/**
 * Start and length are in percent of the bar's width: the track runs from 7 to 93 and leaves the
 * same margin at both ends.
 */
const TRACK_START = 7;
const TRACK_LENGTH = 86;
const TRACK_THICKNESS = 3;
const DOT_SIZE = 8;
const LABEL_WIDTH = 80;

type Props = {
  tier: RankedTier;
  /** The customer's own, up to which the track is filled. */
  currentTier: RankedTier | undefined;
  /**
   * Applies to the labels that are not marked; the marked one has a type of its own.
   */
  font: FontType;
};

/** All tiers on one line. The one on show is marked, in the brand colour when it is the customer's own. */
export function InvestmentsFeeTierProgressBar({ tier, currentTier, font }: Props) {
  const t = useTranslation();
  // The map counts from the edge of the bar, the track from its own start, hence the subtraction:
  // a tier at 50 gives a width of 43, which ends at 50. Without a tier nothing is filled.
  const reached = currentTier ? TIER_PROGRESS_BAR_STYLE_CONFIG_MAP[currentTier] - TRACK_START : 0;
  const ownLabel = { borderColor: Colors.Primary.brand };

  // Later views lie on top: the filled part covers the grey track, and the dots cover both.
  return (
    <View style={styles.bar}>
      <View style={[styles.track, { width: `${TRACK_LENGTH}%` }]} />
      <View style={[styles.track, styles.reached, { width: `${reached}%` }]} />
      {INVESTMENT_TIER_ID_ORDERED_LIST.map((one) => {
        const isMarked = one === tier;
        // The brand border comes last in the label's styles to win over the black one, and it
        // needs both conditions, so the customer's own tier has no mark while another is on show.
        return (
          <View key={one} style={[styles.tier, { left: `${TIER_PROGRESS_BAR_STYLE_CONFIG_MAP[one]}%` }]}>
            <View style={[styles.dot, isMarked && styles.markedDot]} />
            <View style={[styles.label, isMarked && styles.markedLabel, isMarked && one === currentTier && ownLabel]}>
              <Text type={isMarked ? 'Label2MediumBlack' : font} numberOfLines={1}>
                {t(TIER_NAMES.get(one)?.tierName ?? 'investments.fee.tier.name.basic')}
              </Text>
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The track's top of (8 - 3) / 2 = 2.5 centres it on the dots. The margin of (8 - 80) / 2 = -36
 * centres the label's box on its dot, whose left edge then sits at the tier's percentage. Labels
 * have a transparent border from the start, so marking one does not change its size.
 */
const styles = StyleSheet.create({
  bar: { height: 44 },
  track: {
    position: 'absolute',
    left: `${TRACK_START}%`,
    top: (DOT_SIZE - TRACK_THICKNESS) / 2,
    height: TRACK_THICKNESS,
    borderRadius: TRACK_THICKNESS,
    backgroundColor: Colors.Supporting.grey400,
  },
  reached: { backgroundColor: Colors.Primary.white },
  tier: {
    position: 'absolute',
    top: 0,
    width: LABEL_WIDTH,
    marginLeft: (DOT_SIZE - LABEL_WIDTH) / 2,
    alignItems: 'center',
    gap: Spacings.S,
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: Colors.Primary.white },
  markedDot: { borderWidth: 1, borderColor: Colors.Primary.black },
  label: { paddingHorizontal: Spacings.S, paddingVertical: 1, borderWidth: 1, borderColor: 'transparent' },
  markedLabel: { borderRadius: 12, borderColor: Colors.Primary.black, backgroundColor: Colors.Primary.white },
});
