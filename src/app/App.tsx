import { initApolloGraphqlService } from '#/auth/session/initApolloGraphqlService';
import { Logger } from '#/core/log/Logger';
import { AppProviders } from './AppProviders';
import { RootNavigator } from './RootNavigator';
import { InitializeApp } from './startUp/InitializeApp';
import { store } from './store';

Logger.init();
initApolloGraphqlService(store);

export function App() {
  return (
    <AppProviders store={store}>
      <InitializeApp>
        <RootNavigator />
      </InitializeApp>
    </AppProviders>
  );
}
