/*
 * Lists the FPS screens by route name. `SettingsFps` is the one key that differs from its
 * component's name.
 */
import { OnboardingFpsRegistrationScreen } from './offer/OnboardingFpsRegistrationScreen';
import { SettingsFpsOtherBanksScreen } from './SettingsFpsOtherBanksScreen';
import { SettingsFpsModalScreen, SettingsFpsScreen } from './SettingsFpsScreen';

export const screens = {
  SettingsFps: SettingsFpsScreen,
  SettingsFpsModalScreen,
  SettingsFpsOtherBanksScreen,
  OnboardingFpsRegistrationScreen,
};
