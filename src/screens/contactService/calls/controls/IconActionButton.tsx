import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { type ColorType, FontHierarchy, FontWeight, getFontType } from '#/designKit/typography/FontType';

export type IconActionButtonProps = {
  iconName: KivIconName;
  size: number;
  iconSize: number;
  backgroundColor: string;
  borderColor?: string;
  borderWith?: number;
  tintColor: string;
  textColor: ColorType;
  description: string;
  /** For screen readers, where the description is empty. */
  label?: string;
  /** Left out for a button that is not a switch. */
  isChecked?: boolean;
  onPress: () => void;
};

export function IconActionButton(props: IconActionButtonProps) {
  const { size, backgroundColor, borderColor, borderWith: borderWidth, description, isChecked } = props;

  return (
    <PressableOpacity
      role={isChecked === undefined ? 'button' : 'switch'}
      aria-checked={isChecked}
      aria-label={props.label ?? description}
      onPress={props.onPress}
      viewStyle={styles.button}
    >
      <View
        style={[
          styles.disc,
          { width: size, height: size, borderRadius: size, backgroundColor, borderColor, borderWidth },
        ]}
      >
        <Icon name={props.iconName} size={props.iconSize} color={props.tintColor} />
      </View>
      {description !== '' && (
        <Text type={getFontType(FontHierarchy.Label2, FontWeight.Medium, props.textColor)}>{description}</Text>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: Spacings.XS },
  disc: { alignItems: 'center', justifyContent: 'center' },
});
