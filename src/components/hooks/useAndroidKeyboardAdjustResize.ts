import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Keyboard, Platform } from 'react-native';
import { ANDROID_NAVIGATION_BAR_HEIGHT } from '#/designKit/theme/safeArea';

/**
 * Shrinks the calling screen to the room above Android's keyboard while it has the focus. The app
 * is drawn from edge to edge, where the system no longer resizes the window, so the screen's frame gives way instead.
 * Nothing uses it yet.
 */
export function useAndroidKeyboardAdjustResize(): void {
  const navigation = useNavigation();

  useFocusEffect(
    // The focus effect starts afresh with every new function.
    useCallback(() => {
      if (Platform.OS !== 'android') return;
      // Android reports the keyboard's height without the navigation bar under it.
      const giveWay = (keyboardHeight?: number) =>
        navigation.setOptions({
          contentStyle: { paddingBottom: keyboardHeight ? keyboardHeight + ANDROID_NAVIGATION_BAR_HEIGHT : 0 },
        });

      giveWay(Keyboard.metrics()?.height);
      const subscriptions = [
        Keyboard.addListener('keyboardDidShow', (event) => giveWay(event.endCoordinates.height)),
        Keyboard.addListener('keyboardDidHide', () => giveWay()),
      ];
      return () => {
        for (const subscription of subscriptions) subscription.remove();
        giveWay();
      };
    }, [navigation]),
  );
}
