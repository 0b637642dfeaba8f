/*
 * Turns icon names into the side elements of the kit's input frame. The left side shows its icon
 * or nothing, while on the right the clear button goes before the icon. A disabled frame greys its
 * icons and loses the clear button, so the right icon comes back in its place.
 */
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { ClearButton } from '#/designKit/inputFrame/ClearButton';
import {
  InputWrapper as KitInputWrapper,
  type InputWrapperProps as KitInputWrapperProps,
} from '#/designKit/inputFrame/InputWrapper';

export const ICON_SIZE = 24;

export type InputWrapperProps = Omit<KitInputWrapperProps, 'leftElement' | 'rightElement'> & {
  leftIcon?: KivIconName;
  rightIcon?: KivIconName;
  /** Shows a clear button in the place of the right icon. */
  onRemove?: () => void;
};

/** The kit's frame with icons and a clear button. */
export function InputWrapper({ leftIcon, rightIcon, onRemove, ...frame }: InputWrapperProps) {
  // `isDisabled` stays inside `frame`, so the icons and the kit's frame read the same value.
  // Without a name this gives undefined and the side stays empty.
  const drawIcon = (name?: KivIconName) => name && <IconComponent name={name} isDisabled={frame.isDisabled} />;
  return (
    <KitInputWrapper
      {...frame}
      leftElement={drawIcon(leftIcon)}
      rightElement={
        onRemove && !frame.isDisabled ? (
          <ClearButton fieldLabel={frame.label} onPress={onRemove} />
        ) : (
          drawIcon(rightIcon)
        )
      }
    />
  );
}

export function IconComponent({ name, isDisabled }: { name: KivIconName; isDisabled?: boolean }) {
  const color = isDisabled ? Colors.Supporting.grey500 : Colors.Primary.black;
  // The icon takes no touches itself, so a press on it is left to what lies around it.
  return <Icon name={name} size={ICON_SIZE} color={color} style={{ pointerEvents: 'none' }} />;
}
