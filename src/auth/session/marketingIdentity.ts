import { AdjustInstance } from '#/core/analytics/vendors/AdjustInstance';
import { AppsFlyerClass } from '#/core/analytics/vendors/AppsFlyerClass';
import { MoEngageClass } from '#/core/analytics/vendors/MoEngageClass';
import { setSFMCContactKey } from '#/core/analytics/vendors/setSFMCContactKey';
import { unlessSilent } from '#/core/device/unlessSilent';
import { marketingCloudSdk } from '#/platform/engagement/marketingCloudSdk';

export function recordLogin(customerId: string): void {
  MoEngageClass.getInstance().setUserUniqueId(customerId);
  MoEngageClass.getInstance().storePushPayload(customerId);
  AppsFlyerClass.getInstance().setCustomerId(customerId);
  AppsFlyerClass.getInstance().identifyAppsFlyerUser(customerId);
}

export async function forgetMarketingIdentity(): Promise<void> {
  AppsFlyerClass.resetCustomerIdentification();
  // It would go with every event of whoever uses the phone next.
  AdjustInstance.removeSessionPartnerParameter('customerId');
  marketingCloudSdk.setPushEnabled(false);
  try {
    MoEngageClass.getInstance().logout();
  } finally {
    // The logout may have to be written down, which a full phone refuses.
    await unlessSilent(setSFMCContactKey(''));
  }
}
