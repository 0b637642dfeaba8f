import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs when the screen comes to the front again, not when it first does. */
export function useRefetchOnReturn(refetch: () => unknown): void {
  const navigation = useNavigation();
  const run = useEffectEvent(() => void refetch());
  useEffect(() => {
    let hasLeft = false;
    const stopBlur = navigation.addListener('blur', () => {
      hasLeft = true;
    });
    const stopFocus = navigation.addListener('focus', () => hasLeft && run());
    return () => {
      stopBlur();
      stopFocus();
    };
  }, [navigation]);
}
