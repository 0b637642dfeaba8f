import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchTarget } from './TouchTarget';

type PressableOpacityProps = Omit<PressableProps, 'style' | 'children'> & {
  /** The content's opacity while pressed. */
  inValue?: number;
  rootStyle?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function PressableOpacity({ inValue = 0.4, rootStyle, viewStyle, children, ...rest }: PressableOpacityProps) {
  // Nothing waits to be pressed here, which a disabled button would promise to a screen reader.
  if (rest.disabled && !rest.onPress && !rest.role) {
    return (
      <View accessible testID={rest.testID} style={rootStyle}>
        <View style={viewStyle}>{children}</View>
      </View>
    );
  }
  return (
    <Pressable role="button" {...rest} style={rootStyle}>
      {({ pressed }) => (
        <>
          <TouchTarget />
          <View style={[viewStyle, pressed && { opacity: inValue }]}>{children}</View>
        </>
      )}
    </Pressable>
  );
}
