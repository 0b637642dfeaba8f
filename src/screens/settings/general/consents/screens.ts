/*
 * Maps the four consent and tracking route names to their screen components, so that the settings
 * feature can load them together with one dynamic import when a route needs them.
 */
import { MarketingAdTrackingModalScreen, MarketingTrackingSettingsScreen } from './adTrackingScreens';
import { SettingsMarketingConsentScreen } from './SettingsMarketingConsentScreen';
import { SettingsReverseMarketingConsentScreen } from './SettingsReverseMarketingConsentScreen';

export const screens = {
  SettingsMarketingConsent: SettingsMarketingConsentScreen,
  SettingsReverseMarketingConsent: SettingsReverseMarketingConsentScreen,
  MarketingTrackingSettings: MarketingTrackingSettingsScreen,
  MarketingAdTrackingModal: MarketingAdTrackingModalScreen,
};
