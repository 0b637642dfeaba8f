import { marketingCloudSdk } from '#/platform/engagement/marketingCloudSdk';

export const setSFMCContactKey = (contactKey: string): Promise<void> => marketingCloudSdk.setContactKey(contactKey);
