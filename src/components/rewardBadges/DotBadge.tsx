/*
 * Shows a step without a reward as a dot on a vertical line, in a square as large as a normal coin
 * so that both kinds line up in a list. The flags are reduced to one state, which picks the
 * border, the fill, the tick and the caption for the next step. The bare import registers the text
 * that names the tick.
 */
import '../progressBar/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { GradientPill } from './GradientPill';
import { BADGE_SIZE } from './Skeleton';

const DOT_SIZE = 20;

export type DotBadgeProps = {
  earned: boolean;
  dimmed: boolean;
  isNext: boolean;
  nextText: string;
  /** Whether another step lies above, and below. */
  hasPrevious?: boolean;
  hasNext?: boolean;
};

/**
 * Earned comes first, so a step that is both earned and dimmed keeps its tick. A dimmed step that
 * is next falls back to Normal and shows no caption.
 */
function getState({ earned, dimmed, isNext }: DotBadgeProps): 'Completed' | 'Next' | 'Normal' {
  if (earned) return 'Completed';
  return isNext && !dimmed ? 'Next' : 'Normal';
}

/** A step that pays nothing by itself. */
export function DotBadge(props: DotBadgeProps) {
  const { nextText, hasPrevious = false, hasNext = false } = props;
  const t = useTranslation();
  const state = getState(props);
  // Both connectors are laid out even without a neighbour and only their colour is conditional,
  // because leaving one out would move the dot off centre. In a height of 46 with a dot of 20,
  // each is 13 high.
  return (
    <View style={styles.container}>
      <View style={[styles.connector, hasPrevious && styles.visible]} />
      <View style={[styles.dot, state !== 'Normal' && styles.brand, state === 'Completed' && styles.completed]}>
        {state === 'Completed' && (
          <Icon name="tick" size={12} color={Colors.Primary.white} aria-label={t('progressStep.completed')} />
        )}
      </View>
      <View style={[styles.connector, hasNext && styles.visible]} />
      {state === 'Next' && (
        <GradientPill
          description={nextText}
          gradient={Gradients.Main.S1BlueBlue}
          containerStyle={styles.nextBadgeContainer}
        />
      )}
    </View>
  );
}

/**
 * The caption may spill 7 over either side of the square: it starts at -7 and is at most 46 + 14 =
 * 60 wide.
 */
const styles = StyleSheet.create({
  container: { width: BADGE_SIZE, height: BADGE_SIZE, alignItems: 'center' },
  connector: { flex: 1, width: 1 },
  visible: { backgroundColor: Colors.Supporting.grey300 },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: DOT_SIZE / 2,
    borderColor: Colors.Supporting.grey300,
    backgroundColor: Colors.Primary.white,
  },
  brand: { borderColor: Colors.Primary.brand },
  completed: { backgroundColor: Colors.Primary.brand },
  nextBadgeContainer: { position: 'absolute', top: 7, left: -7, maxWidth: BADGE_SIZE + 14 },
});
