import { updateCustomerMarketingPreferences } from './updateCustomerMarketingPreferences';

/** The other channels stay as the bank has them. */
export const allowMarketingCalls = () =>
  updateCustomerMarketingPreferences({ marketingConsents: { phoneCalls: true } });
