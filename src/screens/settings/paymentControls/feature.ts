import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import { paymentFeatureLockReducer } from './flow/paymentFeatureLockSlice';

export type FeatureLockType = 'payeeRegistrationLock' | 'transferLimitAdjust';
export type PAYMENT_SETTING_TYPE = FeatureLockType | 'zuzuvOvuv';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    PaymentFeatureSetting: undefined;
    PaymentFeatureSettingEntry: { type: PAYMENT_SETTING_TYPE };
    PaymentFeatureLockFlow: { type: PAYMENT_SETTING_TYPE; isLocked?: boolean; denomination?: string };
    ZuzuvOvuvLockFlowDirect: undefined;
    ZuzuvOvuvAccount: { denomination: string };
    ZuzuvOvuvRelease: { denomination: string };
  }
}

export const paymentControlsFeature: Feature = {
  name: 'paymentControls',
  reducers: { paymentFeatureLock: paymentFeatureLockReducer },
  routes: routesOf(async () => (await import('./screens')).screens, {
    PaymentFeatureSetting: {},
    PaymentFeatureSettingEntry: {},
    PaymentFeatureLockFlow: {},
    ZuzuvOvuvLockFlowDirect: {},
    ZuzuvOvuvAccount: {},
    ZuzuvOvuvRelease: {},
  }),
};
