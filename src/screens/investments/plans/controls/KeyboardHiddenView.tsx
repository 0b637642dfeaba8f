import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardShowHide } from '#/components/hooks/useKeyboardShowHide';

/** Its content gives way to the keyboard, and comes back as it was. */
export function KeyboardHiddenView({
  customChildrenHeight,
  children,
}: {
  /** Keeps this much room for the content while the keyboard is closed. */
  customChildrenHeight?: number;
  children: ReactNode;
}) {
  const { isKeyboardShow } = useKeyboardShowHide();
  return (
    <View style={isKeyboardShow ? styles.hidden : { minHeight: customChildrenHeight }} aria-hidden={isKeyboardShow}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
