/*
 * Draws a currency's flag in a circle, or its code where there is no drawing. The drawings are SVG
 * texts bundled as JSON and looked up by the currency as given, so the spelling and case must
 * match the keys.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import flags from '#/assets/flags/flags.json';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';

/**
 * The wider type makes a missing drawing visible to the compiler, which the fallback below relies
 * on.
 */
const FLAGS: Readonly<Record<string, string | undefined>> = flags;

/** The smallest circle that holds three letters of the smallest type. */
const CODE_CIRCLE_SIZE = 32;

interface FlagProps {
  currency: string;
  size: number;
  borderWidth?: number;
}

/** A picture only: the currency's name or code stands beside it for screen readers. */
export function Flag({ currency, size, borderWidth = 1 }: FlagProps) {
  const drawing = FLAGS[currency];
  // The code is laid out at 32 wide and then scaled to fit: a `size` of 16 gives a scale of 0.5.
  // Scaling leaves the layout alone, so the letters are not cut short in small circles.
  return (
    <View aria-hidden>
      <CircleView
        size={size}
        backgroundColor={Colors.Supporting.grey100}
        borderColor={Colors.Supporting.grey200}
        borderWidth={borderWidth}
        style={styles.clip}
      >
        {drawing ? (
          <SvgXml xml={drawing} width="100%" height="100%" />
        ) : (
          <View style={[styles.code, { transform: [{ scale: size / CODE_CIRCLE_SIZE }] }]}>
            <Text type="Label3BoldGrey700" textAlign="center" numberOfLines={1}>
              {currency}
            </Text>
          </View>
        )}
      </CircleView>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  code: { width: CODE_CIRCLE_SIZE },
});
