/*
 * Visits four security screens by route alone, without params or steps.
 */
import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'AuthenticationEventsScreen' },
  { route: 'UpdateBiometricScreen' },
  { route: 'SelfieSetupScreen' },
  { route: 'VideoActionSteppupDemoScreen' },
];
