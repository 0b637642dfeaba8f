export interface DeviceContact {
  readonly givenName?: string | null;
  readonly middleName?: string | null;
  readonly familyName?: string | null;
  readonly company?: string | null;
  readonly emailAddresses: readonly { readonly email: string }[];
  readonly phoneNumbers: readonly { readonly number: string }[];
}
