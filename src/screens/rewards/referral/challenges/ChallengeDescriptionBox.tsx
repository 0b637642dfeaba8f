/*
 * Frames its children in a white box with a thin gradient edge, under a heading in gradient text.
 * The edge isn't a border: the gradient card lies behind, and the white block covers all but its
 * rim.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientPatternCardAnimated } from '#/components/gradientShapes/GradientPatternCardAnimated';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients, type GradientsMainTypes, type GradientsTextTypes } from '#/designKit/colors/Gradients';
import { GradientText } from '#/designKit/text/GradientText';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { gradient: GradientsMainTypes; title: string; titleGradient: GradientsTextTypes; children: ReactNode };

export function ChallengeDescriptionBox({ gradient, title, titleGradient, children }: Props) {
  return (
    <GradientPatternCardAnimated colors={Gradients.Main[gradient]} direction="topLeftToBottomRight" borderRadius={24}>
      <View style={styles.block}>
        <View role="heading" style={styles.title}>
          <GradientText type="H4BoldBlack" colors={Gradients.Text[titleGradient]}>
            {title}
          </GradientText>
        </View>
        {children}
      </View>
    </GradientPatternCardAnimated>
  );
}

/**
 * The margin of 1 leaves one point of gradient visible all round, and the radius of 23 is the
 * card's 24 less that point, so both curves stay parallel. Aligning the title to the start keeps
 * it as wide as its text, so the gradient spans the words rather than the row.
 */
const styles = StyleSheet.create({
  block: { margin: 1, padding: Spacings.M, borderRadius: 23, backgroundColor: Colors.Primary.white },
  title: { alignItems: 'flex-start' },
});
