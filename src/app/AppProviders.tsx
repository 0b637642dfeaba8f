/*
 * Wraps the app in the contexts that its screens read, from the store on the outside to the screen
 * boundary on the inside. The order matters, because a provider serves only what is nested in it.
 * The snackbar is handed to the modal provider as its top layer, so it stands outside the Apollo
 * and core views contexts and can't read them. The fallbacks lie around the modal provider, and so
 * reach both the modals' side and the screens.
 */
import { ApolloProvider } from '@apollo/client/react';
import type { Store } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { BOTTOM_TAB_HEIGHT } from '#/components/bottomTabBar/sizes';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ScreenBoundary, ScreenFallbacksContext } from '#/core/navigation/lazyScreen';
import { CoreViewsContext } from '#/core/views/CoreViewsContext';
import { KitProvider } from '#/designKit/kitProvider/KitProvider';
import { KRVModalProvider } from '#/designKit/modal/KRVModalProvider';
import { Snackbar } from '#/designKit/snackbar/Snackbar';
import { Spacings } from '#/designKit/theme/Spacings';
import { getFrameSize } from '#/platform/frame/useFrameSize';
import { coreViews } from './alerts/coreViews';
import { screenFallbacks } from './fallbacks/screenFallbacks';

// Without them the provider draws nothing until it has measured. A browser has none, and nearly always no insets.
const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...getFrameSize() },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * The least distance of the snackbar from the bottom. It is one fixed sum, so the room for the tab
 * bar is kept on pages without one too.
 */
const ABOVE_TAB_BAR = Spacings.XXL + BOTTOM_TAB_HEIGHT + Spacings.S;

/** What every component may count on, in the app, in the kit's gallery and in tests. */
export function AppProviders({ store, children }: { store: Store; children: ReactNode }) {
  return (
    <Provider store={store}>
      <GestureHandlerRootView>
        <SafeAreaProvider initialMetrics={initialMetrics}>
          <KitProvider>
            <ScreenFallbacksContext value={screenFallbacks}>
              <KRVModalProvider topLayer={<Snackbar minBottom={ABOVE_TAB_BAR} />}>
                <ApolloProvider client={apolloClient}>
                  <CoreViewsContext value={coreViews}>
                    <ScreenBoundary>{children}</ScreenBoundary>
                  </CoreViewsContext>
                </ApolloProvider>
              </KRVModalProvider>
            </ScreenFallbacksContext>
          </KitProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}
