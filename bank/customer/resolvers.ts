import { asFlagRecord, customerFlags } from '../base/flags.ts';
import { formatAddress } from '../base/reference/addresses.ts';
import { countryName } from '../base/reference/countries.ts';
import { forbidden, invalidInput } from '../frame/BankError.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import { type Address, type Customer, currentCustomer, type Offboarding } from './customer.ts';
import {
  type ContactInput,
  commitStagingProfile,
  type GreenCardInput,
  sendContactOtp,
  updateGreenCardStatus,
  verifyContactOtp,
} from './profileEdits.ts';

interface PreferencesInput {
  metadata?: { pushNotification?: Customer['pushNotification'] } | null;
  preferences?: { locale?: string | null; pushEnabled?: boolean | null } | null;
}

interface OffboardingFilter {
  statuses?: Offboarding['status'][] | null;
  initiationType?: Offboarding['initiationType'] | null;
}

function updatePreferences(context: Context, { metadata, preferences }: PreferencesInput) {
  const customer = currentCustomer(context);
  const locale = preferences?.locale ?? customer.preferences.locale;
  if (locale !== 'en-US' && locale !== 'zh-Hant') throw invalidInput('Unknown locale.');
  customer.preferences.locale = locale;
  customer.preferences.pushEnabled = preferences?.pushEnabled ?? customer.preferences.pushEnabled;

  const registration = metadata?.pushNotification;
  if (registration) {
    // A phone gets the pushes of whoever registered it last.
    for (const other of Object.values(context.bank.state.customers)) {
      if (other.pushNotification?.token === registration.token) other.pushNotification = null;
    }
    customer.pushNotification = { ...registration };
  }
  return customer;
}

function confirmPersonalDetails(context: Context, confirmationId: string) {
  const customer = currentCustomer(context);
  const confirmation = customer.personalDetailsConfirmations.find(({ id }) => id === confirmationId);
  if (!confirmation) throw forbidden('confirmation');
  confirmation.confirmedAt ??= context.bank.clock.now().toISOString();
  return customer;
}

export const resolvers: Resolvers = {
  Query: {
    customer: (_, __, context) => currentCustomer(context),
  },
  Mutation: {
    updateCustomerMetadataPreferences: (_, { input }: { input: PreferencesInput }, context) =>
      updatePreferences(context, input),
    confirmPersonalDetails: (_, { input }: { input: { personalDetailsConfirmationId: string } }, context) =>
      confirmPersonalDetails(context, input.personalDetailsConfirmationId),
    sendContactOtp: (_, { input }: { input: ContactInput }, context) => sendContactOtp(context, input),
    verifyContactOtp: (_, { input }: { input: { code: string } }, context) => verifyContactOtp(context, input.code),
    updateCustomerGreenCardStatus: (_, { input }: { input: GreenCardInput }, context) =>
      updateGreenCardStatus(context, input),
    commitCustomerStagingProfile: (_, { input }: { input: { stagingProfileId: string } }, context) =>
      commitStagingProfile(context, input.stagingProfileId),
  },
  Customer: {
    fullName: ({ firstName, lastName }: Customer) => `${firstName} ${lastName}`,
    isUsCitizen: (customer: Customer) => customer.usCitizenOrGreenCardHolder === true,
    featureFlags: ({ id }: Customer, _, { bank }) => asFlagRecord(customerFlags(bank, id)),
    offboardings: (customer: Customer, { filter }: { filter?: OffboardingFilter | null }) =>
      customer.offboardings.filter(
        ({ status, initiationType }) =>
          (filter?.statuses?.includes(status) ?? true) && (filter?.initiationType ?? initiationType) === initiationType,
      ),
  },
  CustomerAddress: {
    fullAddress: (address: Address) =>
      address.unstructuredAddress
        ? `${address.unstructuredAddress}, ${countryName(address.countryCodeISO2)}`
        : formatAddress(address),
  },
};
