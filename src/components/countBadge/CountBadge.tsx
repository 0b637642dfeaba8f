/*
 * Draws a count in a small round badge, as a digit up to 9 and as a plain dot above that. The size
 * picks both the diameter and the font, while the mode picks the colour and whether the badge
 * floats over its parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Typography } from '#/designKit/text/Typography';

export const CONTAINER_SIZE = { L: 16, S: 12 };

/**
 * Has the same keys as `CONTAINER_SIZE`, because one `size` looks up both.
 */
const FONTS = { L: 'Label2MediumWhite', S: 'Label3MediumWhite' } as const;
const HIGHEST_DIGIT = 9;
const DOT_SIZE = 3;

type Props = {
  count: number;
  size?: keyof typeof CONTAINER_SIZE;
  /** A notification badge sits on its parent's top right corner, a filter badge in the flow. */
  mode?: 'notification' | 'filter';
  style?: StyleProp<ViewStyle>;
};

export function CountBadge({ count, size = 'L', mode = 'notification', style }: Props) {
  const diameter = CONTAINER_SIZE[size];

  // The label carries the full count, so 12 is still announced where a dot is drawn.
  return (
    <View
      accessible
      role="img"
      aria-label={String(count)}
      style={[styles.disc, styles[mode], { width: diameter, height: diameter, borderRadius: diameter / 2 }, style]}
    >
      {count > HIGHEST_DIGIT ? (
        <View style={styles.dot} />
      ) : (
        <Typography allowFontScaling={false} type={FONTS[size]} style={{ lineHeight: diameter }}>
          {count}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', paddingTop: 1 },
  notification: { position: 'absolute', top: 0, right: 0, backgroundColor: Colors.Primary.brand },
  filter: { backgroundColor: Colors.Primary.black },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: Colors.Primary.white },
});
