import { Activity, useLayoutEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, TextInput, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { NativeWindow } from './NativeWindow';
import type { OverlayWindowProps } from './types';

/**
 * Draws its children above all screens and all earlier windows. They stay where they are in the
 * component tree, so they keep its contexts and update in step with their owner.
 */
export function OverlayWindow({ isOnTop, isSetAside, label, onEscape, children }: OverlayWindowProps) {
  // Read before the children mount, one of which may ask for the keyboard itself.
  const [inputBeneath] = useState(() => TextInput.State.currentlyFocusedInput());
  useLayoutEffect(() => inputBeneath?.blur(), [inputBeneath]);

  return (
    <NativeWindow isOnTop={isOnTop}>
      <Activity mode={isSetAside ? 'hidden' : 'visible'}>
        <GestureHandlerRootView style={styles.fill}>
          <KeyboardAvoidingView behavior="padding" style={styles.fill}>
            <View
              style={styles.fill}
              role="dialog"
              aria-label={label}
              onAccessibilityEscape={onEscape}
              // Unclaimed touches would travel up the tree to a pressable around the owner.
              onStartShouldSetResponder={() => true}
            >
              {children}
            </View>
          </KeyboardAvoidingView>
        </GestureHandlerRootView>
      </Activity>
    </NativeWindow>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
