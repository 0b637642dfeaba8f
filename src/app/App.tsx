import { initApolloGraphqlService } from '#/auth/session/initApolloGraphqlService';
import { Logger } from '#/core/log/Logger';
import { AppProviders } from './AppProviders';
import { RootNavigator } from './RootNavigator';
import { InitializeApp } from './startUp/InitializeApp';
import { launch } from './startUp/startUp';
import { store } from './store';

Logger.init();
initApolloGraphqlService(store);
// Before the first render, so that the requests are on their way while it runs.
void store.dispatch(launch());

export function App() {
  return (
    <AppProviders store={store}>
      <InitializeApp>
        <RootNavigator />
      </InitializeApp>
    </AppProviders>
  );
}
