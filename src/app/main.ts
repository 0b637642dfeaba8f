import './vendorModules';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './App';

export const appRegistration = { name: 'KorvelAppRN', displayName: 'Kiv' } as const;

registerRootComponent(App);
// The name by which the bank's own native shell starts the app.
AppRegistry.registerComponent(appRegistration.name, () => App);
