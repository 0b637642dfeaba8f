// First, so that in a browser the fonts are there when the first screen is drawn.
import '#/designKit/kitProvider/FontLoader';
import './vendorModules';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { pushMessaging } from '#/platform/push/pushMessaging';
import { loadReceiver } from '#/screens/notifications/push/listenToPushes';
import { App } from './App';

const appRegistration = { name: 'KorvelAppRN', displayName: 'Kiv' } as const;

pushMessaging.setBackgroundMessageHandler(async (message) =>
  (await loadReceiver()).androidPushNotificationsBgHandler(message),
);

registerRootComponent(App);
// The name by which the bank's own native shell starts the app.
AppRegistry.registerComponent(appRegistration.name, () => App);
