/** The names of event parameters that several features use. */
export const EventTaggingAttributeName = {
  BannerType: 'banner_type',
  BillPaymentRail: 'bill_payment_rail',
  EntryPoint: 'entry_point',
  ErrorReason: 'error_reason',
  Flow: 'flow',
  IsSuccessful: 'is_successful',
  KivPlusPlan: 'kiv_plus_plan',
  MerchantName: 'merchant_name',
  PayeeType: 'payee_type',
  IsClicked: 'is_clicked',
  Slug: 'slug',
  Source: 'source',
} as const;
