import type { Store } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ScreenBoundary, ScreenFallbacksContext } from '#/core/navigation/lazyScreen';
import { KitProvider } from '#/designKit/kitProvider/KitProvider';
import { KRVModalProvider } from '#/designKit/modal/KRVModalProvider';
import { Snackbar } from '#/designKit/snackbar/Snackbar';
import { screenFallbacks } from './fallbacks/screenFallbacks';

/** What every component may count on, in the app, in the kit's gallery and in tests. */
export function AppProviders({ store, children }: { store: Store; children: ReactNode }) {
  return (
    <Provider store={store}>
      <GestureHandlerRootView>
        <SafeAreaProvider>
          <KitProvider>
            <ScreenFallbacksContext value={screenFallbacks}>
              <KRVModalProvider topLayer={<Snackbar />}>
                <ScreenBoundary>{children}</ScreenBoundary>
              </KRVModalProvider>
            </ScreenFallbacksContext>
          </KitProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}
