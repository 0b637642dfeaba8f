/*
 * Draws one row of the steps overview: an icon in a gradient ring, a description beside it and,
 * except after the last step, a line down to the next ring. The line's length depends on the
 * height of the text, so the row is measured first and the line follows from that.
 */
import { StyleSheet, View } from 'react-native';
import { GradientLine } from '#/components/gradientShapes/GradientLine';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { PERSONAL_LOAN_CARD_BORDER_RADIUS } from '../../common/PersonalLoanCard';

const ACCENT = Gradients.Main.S5PurpleBlue;
const GLYPH = 22;
const RING = 2;
/**
 * Glyph, padding and ring, the last two counted on both sides. If `Spacings.S` were 8, this would
 * be 16 + 22 + 4 = 42.
 */
const DIAMETER = 2 * Spacings.S + GLYPH + 2 * RING;
/**
 * Space left free at each end of the line, hence counted twice in its height.
 */
const LINE_GAP = 4;

type Props = { iconName: KivIconName; description: string; isLastStep: boolean };

export function BalconIntroApplicationStep({ iconName, description, isLastStep }: Props) {
  const { height, onLayout } = useComponentLayout();
  // The line must bridge the rest of this row and the list's gap of `Spacings.M`. With a height of
  // 80, a diameter of 42 and a gap of 16 it measures 80 - 42 + 16 - 8 = 46: it starts at 46 and
  // ends at 92, 4 short of the next ring at 96. Before the layout is known it is 0.
  return (
    <View style={styles.row} onLayout={onLayout}>
      <GradientView colors={ACCENT} style={styles.ring}>
        <View style={styles.disc}>
          <Icon name={iconName} size={GLYPH} color={Colors.Primary.white} forceWidthHeight />
        </View>
      </GradientView>
      <View style={styles.description}>
        <Text type="Label1MediumBlack">{description}</Text>
      </View>
      {!isLastStep && (
        <View style={styles.line}>
          <GradientLine colors={ACCENT} height={height > 0 ? height - DIAMETER + Spacings.M - 2 * LINE_GAP : 0} />
        </View>
      )}
    </View>
  );
}

/**
 * The line is positioned absolutely, so it does not add to the row height from which it is
 * computed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.SM },
  ring: { width: DIAMETER, height: DIAMETER, padding: RING, borderRadius: DIAMETER },
  disc: { padding: Spacings.S, borderRadius: DIAMETER, backgroundColor: Colors.Primary.black },
  description: {
    flex: 1,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: PERSONAL_LOAN_CARD_BORDER_RADIUS,
    borderTopLeftRadius: 0,
  },
  line: { position: 'absolute', top: DIAMETER + LINE_GAP, left: DIAMETER / 2 - 1 },
});
