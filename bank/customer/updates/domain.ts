/*
 * Serves edits to a customer's profile. Most mutations parse the raw input and hand the result to
 * stageUpdate, while the monthly income and the personal details visit are written straight to the
 * customer object. A client can read profileVersion, show a form and send the value back as
 * reviewedVersion, which checkForm sets against the answers as they now stand.
 */
import { findLiveCreditAccount } from '../../credit/creditAccounts.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { checkReviewed, versionOf } from '../../frame/reviewedVersion.ts';
import type { UpdateCustomerAddressInput } from '../../frame/schema.generated.ts';
import { currentVersion } from '../../onboarding/submission.ts';
import { requiredNickname, requiredText } from '../answers/answerChecks.ts';
import { parseAddress } from '../answers/parseAddress.ts';
import { parseNationalities } from '../answers/parseNationalities.ts';
import { parseOccupation } from '../answers/parseOccupation.ts';
import { parseTaxInfo } from '../answers/parseTaxInfo.ts';
import { currentCustomer } from '../customer.ts';
import { stageUpdate } from '../profileEdits.ts';
import { replacedAnswers } from '../stagingProfiles.ts';
import { cleansedAddressActions } from './addressCleansing.ts';

declare module '../customer.ts' {
  interface Customer {
    personalDetailsViewedAt?: string;
  }
}

const MAX_PLACE_LENGTH = 100;

/**
 * A missing, null or empty version skips the check. The version is taken over replacedAnswers,
 * just as profileVersion is; if the two came to use different input, an unchanged form would look
 * changed.
 */
function checkForm(context: Context, reviewedVersion: string | null | undefined): void {
  if (reviewedVersion) checkReviewed(reviewedVersion, replacedAnswers(currentCustomer(context)));
}

function updateAddress(context: Context, { address, addressType }: UpdateCustomerAddressInput) {
  if (addressType === 'MAILING') return stageUpdate(context, { mailingAddress: parseAddress(address) });

  const hasCredit = findLiveCreditAccount(context.bank, currentCustomer(context).id) !== undefined;
  // A residential address is held to stricter rules than a mailing one, which is parsed above
  // without exclusions. A live credit account adds the rule against non-permanent addresses.
  const residentialAddress = parseAddress(
    address,
    hasCredit ? ['EXCLUDE_NON_RESIDENTIAL', 'EXCLUDE_NON_PERMANENT'] : ['EXCLUDE_NON_RESIDENTIAL'],
  );
  // For RESIDENTIAL this is false, and spreading false adds no key, so the update leaves the
  // mailing address out. The copy gives each address its own object, so that setting a field of
  // one doesn't change the other.
  const mailing = addressType === 'RESIDENTIAL_AND_MAILING' && { mailingAddress: { ...residentialAddress } };
  return stageUpdate(context, { residentialAddress, ...mailing });
}

export const profileUpdates: Domain = {
  name: 'profileUpdates',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Customer: { profileVersion: (customer) => versionOf(replacedAnswers(customer)) },
    Query: { cleansedAddressActions: (_, __, context) => cleansedAddressActions(currentCustomer(context)) },
    Mutation: {
      updateCustomerNickname: (_, { input }, context) =>
        stageUpdate(context, { nickname: requiredNickname(input.nickname) }),
      updateCustomerOccupation(_, { input, reviewedVersion }, context) {
        checkForm(context, reviewedVersion);
        return stageUpdate(context, { occupation: parseOccupation(input, currentCustomer(context).idIssuingCountry) });
      },
      updateCustomerNationalities(_, { input, reviewedVersion }, context) {
        checkForm(context, reviewedVersion);
        const nationalities = parseNationalities(input.nationalities);
        // With 'US' in the list, a stored false or missing answer is staged as null, and true is
        // left alone. Without 'US' the update carries the nationalities only.
        const { usCitizenOrGreenCardHolder } = currentCustomer(context);
        // An earlier "no" does not answer the question that a US nationality raises.
        const reopened = nationalities.includes('US') &&
          !usCitizenOrGreenCardHolder && { usCitizenOrGreenCardHolder: null };
        return stageUpdate(context, { nationalities, ...reopened });
      },
      updateCustomerAddress: (_, { input }, context) => updateAddress(context, input),
      updateCustomerTaxInfo(_, { input, reviewedVersion }, context) {
        checkForm(context, reviewedVersion);
        return stageUpdate(context, { taxInfo: parseTaxInfo(input.taxInfos) }, input.stagingProfileId);
      },
      updateCustomerPlaceOfBirth: (_, { input }, context) =>
        stageUpdate(
          context,
          { placeOfBirth: requiredText(input.placeOfBirth, 'place of birth', MAX_PLACE_LENGTH) },
          input.stagingProfileId,
        ),
      updateCustomerReverseConsent: (_, { input }, context) =>
        stageUpdate(context, {
          reverseConsentVersion: input.version ? currentVersion('ReverseMarketingConsent', input.version) : null,
        }),
      notifyCustomerPersonalDetailsAccessed(_, __, context) {
        currentCustomer(context).personalDetailsViewedAt = context.bank.clock.now().toISOString();
        return true;
      },
      updateMonthlyIncome(_, { input: { amount, currency } }, context) {
        const customer = currentCustomer(context);
        if (!customer.occupation) throw invalidInput('There is no occupation to go with the income.');
        // Zero passes; 2500.5 and -1 don't. Without an argument toFixed writes plain digits and no
        // exponent, so 25000 is kept as '25000'.
        if (!amount.isInteger() || amount.isNegative()) throw invalidInput('The income must be a whole number.');
        const income = { avgMonthlyIncome: amount.toFixed(), avgMonthlyIncomeCurrency: currency };
        // The income lives inside the occupation, which is why one must exist first. Its other
        // fields are carried over into the new object.
        customer.occupation = { ...customer.occupation, ...income };
        return customer;
      },
    },
  },
};
