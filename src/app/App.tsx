import { AppProviders } from './AppProviders';
import { RootNavigator } from './RootNavigator';
import { store } from './store';

export function App() {
  return (
    <AppProviders store={store}>
      <RootNavigator />
    </AppProviders>
  );
}
