/** The flags that hold before login. */
export type GlobalFeatureFlag =
  | 'android_bluetooth_permission_for_call'
  | 'customer_mcv_c_rating'
  | 'customer_structured_address'
  | 'disable_screen_capturing_mirroring'
  | 'enable_timer_notification'
  | 'global_kfs_link'
  | 'mcv_onboarding_invest'
  | 'moengage'
  | 'onboarding_china_id';

/**
 * The flags of the logged-in customer. A feature names its own from its own file:
 * `declare module '#/core/flags/FeatureFlags' { interface CustomerFlagNames { fx_hub_revamp: true } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: features add their flags
export interface CustomerFlagNames {}
export type CustomerFeatureFlag = keyof CustomerFlagNames;

/** As the bank sends them, by name. */
export type FeatureFlags = Readonly<Record<string, { readonly enabled: boolean } | undefined>>;
