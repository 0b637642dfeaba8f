import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { IS_ANDROID } from '#/platform/device/operatingSystem';

const KEYBOARD = IS_ANDROID
  ? ({ show: 'keyboardDidShow', hide: 'keyboardDidHide', delay: 300 } as const)
  : ({ show: 'keyboardWillShow', hide: 'keyboardWillHide', delay: 0 } as const);

export function useKeyboardShowHide() {
  const [isKeyboardShow, setIsKeyboardShow] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const follow = (isShown: boolean) => () => {
      clearTimeout(timer);
      timer = setTimeout(() => setIsKeyboardShow(isShown), KEYBOARD.delay);
    };
    const subscriptions = [
      Keyboard.addListener(KEYBOARD.show, follow(true)),
      Keyboard.addListener(KEYBOARD.hide, follow(false)),
    ];
    return () => {
      clearTimeout(timer);
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return { isKeyboardShow };
}
