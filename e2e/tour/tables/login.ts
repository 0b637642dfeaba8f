/*
 * Lists the stops seen before signing in, starting from either the login or the welcome state.
 */
import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'LoginScreen', from: 'login' },
  { route: 'DevLogin', from: 'login' },
  { route: 'ForgotPasscode', from: 'login' },
  {
    route: 'PreLoginMarketingScreen',
    from: 'login',
    // Sets the landing theme through the release settings, as this stop passes no params.
    prepare: ({ practice }) => practice.setRelease({ landingTheme: 'White' }),
  },
  { route: 'Welcome', from: 'welcome' },
  {
    route: 'Welcome',
    from: 'welcome',
    steps: [{ press: /already a customer|我已是客戶/ }],
    reaches: 'DeviceRebindingFlow',
  },
];
