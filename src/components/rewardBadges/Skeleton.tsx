/*
 * Draws the round coin that the reward badges share and hangs captions on its edges. An earned
 * coin has two layers, a gradient whose padding shows as a ring and a face inside it, while an
 * open coin is one bordered circle. The captions are absolute siblings of the coin, so they can be
 * wider than it without moving anything around them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { GradientPill } from './GradientPill';

/**
 * DotBadge takes its square from this too, so a change also alters the length of its connectors.
 */
export const BADGE_SIZE = 46;
const LARGE_BADGE_SIZE = 60;

const CAPTION_WIDTH = 96;

export const CaptionPositions = { topLeft: 'topLeft', bottom: 'bottom' } as const;
export type CaptionPositions = keyof typeof CaptionPositions;
/**
 * Both positions are optional and independent, so a coin can carry two captions at once.
 */
export type CaptionSpec = { [Position in CaptionPositions]?: { text: string } };

/**
 * Where earned is left out, Skeleton takes it as true and draws the filled coin.
 */
export type BadgeProps = { captionSpec?: CaptionSpec; earned?: boolean; dimmed?: boolean; isLarge?: boolean };

/** The coin of a reward, filled once it is earned, with its captions. */
export function Skeleton({
  captionSpec,
  earned = true,
  dimmed = false,
  isLarge = false,
  children,
}: BadgeProps & { children: ReactNode }) {
  const size = isLarge ? LARGE_BADGE_SIZE : BADGE_SIZE;
  // Only the earned coin applies this. The content of an open coin stays centred even with a
  // caption at the bottom.
  const content = [styles.content, captionSpec?.bottom && styles.raised];
  const coin = [styles.coin, { borderRadius: size / 2 }];
  // Dimmed changes the look of an open coin only, so a caller that wants a grey coin must also
  // pass earned as false. The bottom caption is centred by a negative offset: (46 - 96) / 2 = -25
  // on a normal coin and -18 on a large one.
  return (
    <View style={{ width: size, height: size }}>
      {earned ? (
        <SafeLinearGradient
          colors={Gradients.Main.HighlightBranding}
          useAngle
          angle={135}
          style={[coin, styles.earned]}
        >
          <View style={[styles.face, { borderRadius: size / 2 }]}>
            <View style={content}>{children}</View>
          </View>
        </SafeLinearGradient>
      ) : (
        <View style={[coin, styles.open, dimmed && styles.dimmed]}>{children}</View>
      )}
      {captionSpec?.topLeft && (
        <View style={styles.topLeft}>
          <GradientPill description={captionSpec.topLeft.text} linearGradientStyle={styles.topLeftPill} />
        </View>
      )}
      {captionSpec?.bottom && (
        <View style={[styles.bottom, { left: (size - CAPTION_WIDTH) / 2 }]}>
          <GradientPill description={captionSpec.bottom.text} linearGradientStyle={styles.bottomPill} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  coin: { flex: 1, justifyContent: 'center' },
  earned: { padding: 3 },
  content: { flex: 1, justifyContent: 'center' },
  // Clear of the caption on the lower edge.
  raised: { paddingBottom: 9 },
  face: { flex: 1, backgroundColor: Colors.Supporting.selection },
  open: { borderWidth: 1.5, borderColor: Colors.Supporting.grey300, backgroundColor: Colors.Primary.white },
  dimmed: { borderColor: Colors.Supporting.grey200, backgroundColor: Colors.Supporting.grey100 },
  topLeft: { position: 'absolute', top: -7, left: -9, width: CAPTION_WIDTH },
  topLeftPill: { paddingHorizontal: Spacings.XS, paddingVertical: 2 },
  bottom: { position: 'absolute', bottom: -3, width: CAPTION_WIDTH, alignItems: 'center' },
  bottomPill: { paddingHorizontal: Spacings.XS, paddingVertical: 0 },
});
