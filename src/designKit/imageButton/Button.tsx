import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Typography } from '#/designKit/text/Typography';

type Props = {
  iconSrc: ImageSourcePropType;
  children: string;
  onPress: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A white row with a picture and a label. Calls to action use `button/Button`. */
export function Button({ iconSrc, children, onPress, buttonStyle, textStyle }: Props) {
  return (
    <PressableOpacity inValue={0.5} onPress={() => onPress()} viewStyle={[styles.row, buttonStyle]}>
      <Image aria-hidden source={iconSrc} resizeMode="contain" style={styles.image} />
      <Typography type="BodyBoldBlack" style={[styles.label, textStyle]}>
        {children}
      </Typography>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 50, padding: 10, backgroundColor: Colors.Primary.white },
  image: { width: 28, height: 28, marginLeft: 10, marginRight: 30 },
  label: { flexShrink: 1, textAlign: 'left' },
});
