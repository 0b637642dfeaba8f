/*
 * Draws the top of a laisee card, with the cover picture overlapping its upper edge. The cover's
 * height depends on the screen's height class, and its width follows from that. The white band
 * behind it is placed relative to the resulting header, so it adapts to each size without numbers
 * of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/colors/Shadows';
import { MODULE_BODY_BORDER_RADIUS } from '#/designKit/moduleContainer/Module';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useLaiseeCoverUri } from '#/domain/payments/laisee/laiseeCovers';

/**
 * Width as a share of height: a cover 120 high is 72 wide.
 */
const WIDTH_RATIO = 0.6;

/** The cover stands half above the card that this header begins. */
export function LaiseeHeader({ image }: { image: string }) {
  // Until there is a uri the cover shows just its coloured background, at full size, so the layout
  // does not jump when the picture arrives.
  const uri = useLaiseeCoverUri(image);
  const height = useDimensions().selectOnScreenHeightSize({ LARGE: 132, MEDIUM: 120, SMALL: 100 });

  return (
    <View style={styles.header}>
      <View style={styles.band} />
      <View style={[styles.cover, Shadows.ShadowA, { height, width: height * WIDTH_RATIO }]}>
        {uri ? <Image source={{ uri }} resizeMode="stretch" style={styles.picture} /> : null}
      </View>
    </View>
  );
}

/**
 * The band is out of the layout flow, so the cover alone sets the header's height. Starting at
 * 50%, the band fills the lower half, and it is rendered first so that the cover lies on top.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  band: {
    position: 'absolute',
    top: '50%',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: MODULE_BODY_BORDER_RADIUS,
    borderTopRightRadius: MODULE_BODY_BORDER_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
  cover: { borderRadius: Theme.borderRadius.m, backgroundColor: Colors.State.negative },
  picture: { flex: 1, borderRadius: Theme.borderRadius.m },
});
