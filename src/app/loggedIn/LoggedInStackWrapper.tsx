import '#/domain/orders/texts';
import { useDrawerStatus } from '@react-navigation/drawer';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { getAlreadyShownTooltips } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { tellOfUnheard } from '#/core/submission/tellOfUnheard';
import { useInert } from '#/platform/overlay/useInert';
import { LoggedInStack } from './LoggedInStack';

/** What happens once for each login, around the stack. */
export function LoggedInStackWrapper() {
  const dispatch = useTypedDispatch();

  useEffect(() => {
    void dispatch(getAlreadyShownTooltips());
    void dispatch(tellOfUnheard());
    void preloadScreens(Routes.ActionsMenu, Routes.MoreMenuScreen, Routes.AddMoneyModal);
  }, [dispatch]);

  return (
    <BeneathDrawer>
      <LoggedInStack />
    </BeneathDrawer>
  );
}

/** The drawer hides the screens from screen readers by itself, but leaves them to the keyboard. */
function BeneathDrawer({ children }: { children: ReactNode }) {
  const ref = useInert(useDrawerStatus() === 'open');
  return (
    <View ref={ref} style={styles.screens}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
