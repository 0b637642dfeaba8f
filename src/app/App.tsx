import { AppProviders } from './AppProviders';
import { RootNavigator } from './RootNavigator';
import { InitializeApp } from './startUp/InitializeApp';
import { launch } from './startUp/startUp';
import { store } from './store';

// Before the first render, so that the start-up is on its way while that runs.
void launch(store);

export function App() {
  return (
    <AppProviders store={store}>
      <InitializeApp>
        <RootNavigator />
      </InitializeApp>
    </AppProviders>
  );
}
