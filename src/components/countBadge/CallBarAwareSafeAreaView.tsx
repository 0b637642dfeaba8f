import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTypedSelector } from '#/core/state/hooks';

type Props = { style?: StyleProp<ViewStyle>; isCallBarAware?: boolean; children?: ReactNode };

/** Keeps clear of the status bar, unless it knows that the call bar already does. */
export function CallBarAwareSafeAreaView({ style, isCallBarAware = false, children }: Props) {
  const isUnderCallBar = useTypedSelector((state) => isCallBarAware && state.callBar.isActive);

  return (
    <SafeAreaView edges={isUnderCallBar ? [] : ['top']} style={style}>
      {children}
    </SafeAreaView>
  );
}
