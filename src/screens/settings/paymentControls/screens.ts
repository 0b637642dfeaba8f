import { PaymentFeatureLockFlowScreen, ZuzuvOvuvLockFlowDirectScreen } from './flow/PaymentFeatureLockFlowScreen';
import { PaymentFeatureSettingEntryScreen } from './settings/PaymentFeatureSettingEntryScreen';
import { PaymentFeatureSettingScreen } from './settings/PaymentFeatureSettingScreen';
import { ZuzuvOvuvAccountScreen } from './zuzuvOvuv/ZuzuvOvuvAccountScreen';
import { ZuzuvOvuvReleaseScreen } from './zuzuvOvuv/ZuzuvOvuvReleaseScreen';

export const screens = {
  PaymentFeatureSetting: PaymentFeatureSettingScreen,
  PaymentFeatureSettingEntry: PaymentFeatureSettingEntryScreen,
  PaymentFeatureLockFlow: PaymentFeatureLockFlowScreen,
  ZuzuvOvuvLockFlowDirect: ZuzuvOvuvLockFlowDirectScreen,
  ZuzuvOvuvAccount: ZuzuvOvuvAccountScreen,
  ZuzuvOvuvRelease: ZuzuvOvuvReleaseScreen,
};
