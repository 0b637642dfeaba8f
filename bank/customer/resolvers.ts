/*
 * Answers the customer part of the API. Contact codes, the green card answer and commits are
 * passed on to the staging code, where a change waits until it is committed. Preferences and
 * confirmations are handled here and written straight to the current customer’s record. Both of
 * these also tell the customer of a deed that somebody else might have done in their name.
 */
import { asFlagRecord, customerFlags } from '../base/flags.ts';
import { formatFullAddress } from '../base/reference/addresses.ts';
import { forbidden, invalidInput } from '../frame/BankError.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import type { UpdateCustomerMetadataPreferencesInput } from '../frame/schema.generated.ts';
import { tellOfDeed } from '../identity/stepUp.ts';
import type { Customer } from './customer.ts';
import { type Address, currentCustomer } from './customer.ts';
import { commitStagingProfile, sendContactOtp, updateGreenCardStatus, verifyContactOtp } from './profileEdits.ts';
import { ownStagingProfile } from './stagingProfiles.ts';
import { adoptSuggestedAddresses } from './updates/addressCleansing.ts';

/**
 * What the input leaves out, or gives as null, keeps its present value, while false is taken as an
 * answer.
 */
function updatePreferences(context: Context, { metadata, preferences }: UpdateCustomerMetadataPreferencesInput) {
  const customer = currentCustomer(context);
  // Read before it is overwritten, so that only a switch from on to off is reported, not a
  // repeated “off”.
  const hadPushes = customer.preferences.pushEnabled;
  const locale = preferences?.locale ?? customer.preferences.locale;
  // Checked before the first write, so an unknown locale leaves the whole record as it was.
  if (locale !== 'en-US' && locale !== 'zh-Hant') throw invalidInput('Unknown locale.');
  // Whoever still applies has nothing that somebody else could hide from them.
  if (locale !== customer.preferences.locale && customer.extendedStatus === 'ACTIVE')
    customer.preferences.localeChangedAt = context.bank.clock.now().toISOString();
  customer.preferences.locale = locale;
  customer.preferences.pushEnabled = preferences?.pushEnabled ?? customer.preferences.pushEnabled;
  if (hadPushes && !customer.preferences.pushEnabled)
    tellOfDeed(context.bank, customer, { en: 'Turn off push notifications', zh: '關閉推送通知' });
  // An empty name is skipped as well, so a preference once given can’t be cleared here.
  if (preferences?.cardNamePreference) customer.preferences.cardNamePreference = preferences.cardNamePreference;
  const { marketingConsents } = customer.preferences;
  // Merged channel by channel: an input of just { sms: false } leaves the other four as they are.
  for (const channel of ['sms', 'phoneCalls', 'push', 'email', 'directMail'] as const)
    marketingConsents[channel] = preferences?.marketingConsents?.[channel] ?? marketingConsents[channel];
  // The list is replaced as a whole, and an empty one clears it.
  customer.preferences.marketingOptOutReasons =
    preferences?.marketingOptOutReasons ?? customer.preferences.marketingOptOutReasons;

  const registration = metadata?.pushNotification;
  if (registration) {
    // A phone gets the pushes of whoever registered it last.
    for (const other of Object.values(context.bank.state.customers)) {
      if (other.pushNotification?.token === registration.token) other.pushNotification = null;
    }
    // This must follow the loop, which also goes over the current customer and would wipe the new
    // registration if the token is the same.
    customer.pushNotification = { ...registration };
  }
  return customer;
}

function confirmPersonalDetails(context: Context, confirmationId: string) {
  const customer = currentCustomer(context);
  const confirmation = customer.personalDetailsConfirmations.find(({ id }) => id === confirmationId);
  // A retake is confirmed by a new identity check alone.
  if (!confirmation || confirmation.source === 'RETAKE') throw forbidden('confirmation');
  // Must run before the time is set below: suggestions are made only while a confirmation is open,
  // so repeating this one doesn’t overwrite a later address.
  if (confirmation.source === 'ADDRESS_CLEANSING') adoptSuggestedAddresses(customer);
  // Money can move again, and the customer hasn’t looked at the account for long.
  if (confirmation.source === 'DORMANCY' && !confirmation.confirmedAt)
    tellOfDeed(context.bank, customer, { en: 'Reactivate your account', zh: '重新啟動戶口' });
  // A repeat keeps the time of the first confirmation.
  confirmation.confirmedAt ??= context.bank.clock.now().toISOString();
  return customer;
}

/**
 * A staging profile is shown as the customer with the change laid over it, but its id is that of
 * the profile, not of the customer.
 */
declare module '../frame/domain.ts' {
  interface Sources {
    CustomerAddress: Address;
    StagingProfile: Customer & { isContactOfOther?: boolean };
  }
}

export const resolvers: Resolvers = {
  Query: {
    customer: (_, __, context) => currentCustomer(context),
    // An expired profile, or one of another customer, is refused, so false means that it can still
    // be committed.
    isStagingProfileCommitted: (_, { stagingProfileId }, context) =>
      ownStagingProfile(context.bank, currentCustomer(context), stagingProfileId).isCommitted,
  },
  Mutation: {
    updateCustomerMetadataPreferences: (_, { input }, context) => updatePreferences(context, input),
    confirmPersonalDetails: (_, { input }, context) =>
      confirmPersonalDetails(context, input.personalDetailsConfirmationId),
    sendContactOtp: (_, { input }, context) => sendContactOtp(context, input),
    verifyContactOtp: (_, { input }, context) => verifyContactOtp(context, input.code),
    updateCustomerGreenCardStatus: (_, { input }, context) => updateGreenCardStatus(context, input),
    commitCustomerStagingProfile: (_, { input }, context) => commitStagingProfile(context, input.stagingProfileId),
  },
  Customer: {
    fullName: ({ firstName, lastName }) => `${firstName} ${lastName}`,
    featureFlags: ({ id }, _, { bank }) => asFlagRecord(customerFlags(bank, id)),
    // A criterion that is left out lets everything pass, as the initiation type is then compared
    // with itself. An empty list of statuses, however, matches nothing.
    offboardings: (customer, { filter }) =>
      customer.offboardings.filter(
        ({ status, initiationType }) =>
          (filter?.statuses?.includes(status) ?? true) && (filter?.initiationType ?? initiationType) === initiationType,
      ),
  },
  CustomerAddress: {
    fullAddress: formatFullAddress,
  },
};
