import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'SettingsFps', customer: 'daniel' },
  { route: 'SettingsFpsModalScreen', customer: 'carmen' },
  { route: 'SettingsFpsOtherBanksScreen', params: { proxyType: 'PHONE' } },
  { route: 'OnboardingFpsRegistrationScreen' },
];
