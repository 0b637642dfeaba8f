/*
 * Draws a pressable row with a fixed-size picture before a label that shrinks when space runs out.
 * The row takes its background from the ground it stands on, and the picture is hidden from screen
 * readers, so the label alone names it.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { Typography } from '#/designKit/text/Typography';

type Props = {
  iconSrc: ImageSourcePropType;
  children: string;
  /**
   * Called with no arguments; the press event is not passed on.
   */
  onPress: () => void;
  /**
   * Comes last in the style list, so it can override the height of 50 and the background too.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * A white row with a picture and a label. Calls to action use `button/Button`. Nothing uses it yet.
 */
export function Button({ iconSrc, children, onPress, buttonStyle, textStyle }: Props) {
  const { surface } = useGroundColors();

  return (
    <PressableOpacity
      inValue={0.5}
      onPress={() => onPress()}
      viewStyle={[styles.row, { backgroundColor: surface }, buttonStyle]}
    >
      <Image aria-hidden source={iconSrc} resizeMode="contain" style={styles.image} />
      <Typography type="BodyBoldBlack" style={[styles.label, textStyle]}>
        {children}
      </Typography>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 50, padding: 10 },
  image: { width: 28, height: 28, marginLeft: 10, marginRight: 30 },
  label: { flexShrink: 1, textAlign: 'left' },
});
