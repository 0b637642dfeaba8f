/*
 * Describes the settings area to the app: its route parameters, its reducers, what runs at login
 * and how each screen is loaded. Screens are reached through dynamic imports, so their code isn't
 * pulled in by importing this feature.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import { loadAndIncrementLoginCounts } from '#/domain/content/marketing/loadAndIncrementLoginCounts';
import { marketingReducer } from '#/domain/content/marketing/marketingSlice';
import { remindersReducer } from '#/domain/credit/remindersSlice';

declare module '#/core/navigation/routes' {
  // Merged into the app-wide route types. Undefined means that the route takes no parameters. A
  // new route needs an entry here and one under routes below.
  interface RouteParams {
    SettingsScreen: undefined;
    AccountSettingsScreen: undefined;
    AppSettingsScreen: undefined;
    SecuritySettingsScreen: undefined;
    EditLanguage: undefined;
    AppThemeSettingsScreen: undefined;
    AppIconScreen: undefined;
    AlternateAppIconsSettingsScreen: undefined;
    AboutUs: undefined;
    ChangePasswordFlow: undefined;
    SettingsMarketingConsent: undefined;
    SettingsReverseMarketingConsent: undefined;
    MarketingTrackingSettings: undefined;
    MarketingAdTrackingModal: undefined;
  }
}

export const settingsFeature: Feature = {
  name: 'settings',
  reducers: { marketing: marketingReducer, reminders: remindersReducer },
  // Being async, it turns even a synchronous throw into a rejected promise.
  onLogin: async () => loadAndIncrementLoginCounts(),
  routes: {
    ...routesOf(async () => (await import('./screens')).screens, {
      SettingsScreen: {},
      AccountSettingsScreen: {},
      AppSettingsScreen: {},
      SecuritySettingsScreen: {},
      EditLanguage: {},
      AppThemeSettingsScreen: {},
      AppIconScreen: {},
      AlternateAppIconsSettingsScreen: {},
      AboutUs: {},
    }),
    ...routesOf(async () => (await import('./consents/screens')).screens, {
      SettingsMarketingConsent: {},
      SettingsReverseMarketingConsent: {},
      MarketingTrackingSettings: {},
      MarketingAdTrackingModal: {},
    }),
    ChangePasswordFlow: {
      // Loaded on its own, because the passcode flow isn't in either of the two screen maps above.
      load: async () => (await import('./passcode/ChangePasswordFlowScreen')).ChangePasswordFlowScreen,
    },
  },
};
