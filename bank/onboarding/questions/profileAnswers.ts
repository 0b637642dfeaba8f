/*
 * Stores the answers that belong to the customer's profile: addresses, origin and occupation. Each
 * function opens the application, has the input parsed and writes only then, so a refused input
 * leaves the customer as it was. One answer can undo another, as when a new home or job makes an
 * earlier reply obsolete.
 */
import { knownCountry, optionalText } from '../../customer/answers/answerChecks.ts';
import { parseAddress } from '../../customer/answers/parseAddress.ts';
import { parseNationalities } from '../../customer/answers/parseNationalities.ts';
import { parseOccupation } from '../../customer/answers/parseOccupation.ts';
import type { Context } from '../../frame/domain.ts';
import type {
  AutocompleteV2Filter,
  BirthplaceNationalitiesUsPersonInput,
  OccupationInput,
  OnboardingAddressInput,
} from '../../frame/schema.generated.ts';
import { openAnswers } from './answers.ts';
import { isAskedForIncome } from './sourcesOfIncome.ts';

export function setAddress(context: Context, { addressType, address }: OnboardingAddressInput) {
  const { customer, application, answers } = openAnswers(context);
  const isSame = addressType === 'RESIDENTIAL_AND_MAILING';

  if (addressType === 'MAILING') {
    customer.mailingAddress = parseAddress(address);
  } else {
    const filters: AutocompleteV2Filter[] = ['EXCLUDE_NON_RESIDENTIAL'];
    // After credit consent a home must pass both filters, so one that was accepted earlier can be
    // refused when it is sent again.
    if (application.creditConsent) filters.push('EXCLUDE_NON_PERMANENT');
    customer.residentialAddress = parseAddress(address, filters);
    // A copy, so that the two addresses never share one object.
    if (isSame) customer.mailingAddress = { ...customer.residentialAddress };
    // Post must not go on to a copy of a home that has just been disowned as mailing address.
    else if (answers.isMailingSameAsResidential) customer.mailingAddress = null;
  }
  answers.isMailingSameAsResidential = isSame;
  return customer;
}

export function setBirthplace(context: Context, { birthplace, ...input }: BirthplaceNationalitiesUsPersonInput) {
  const { customer } = openAnswers(context);
  const countryOfBirth = knownCountry(birthplace.countryOfBirth);
  const nationalities = parseNationalities(input.nationalities);
  // A known place survives only while the country stays the same: London is kept when GB is sent
  // again without a place, and becomes null when FR is sent.
  const keptPlace = countryOfBirth === customer.countryOfBirth ? customer.placeOfBirth : null;
  return Object.assign(customer, {
    countryOfBirth,
    placeOfBirth: optionalText(birthplace.placeOfBirth, 'place of birth') ?? keptPlace,
    nationalities,
    usCitizenOrGreenCardHolder: input.isUsCitizen || nationalities.includes('US'),
  });
}

export function setOccupation(context: Context, input: OccupationInput) {
  const { customer, answers } = openAnswers(context);
  customer.occupation = parseOccupation(input, customer.idIssuingCountry);
  // Has to follow the assignment above, because the check reads the occupation from the customer
  // and would otherwise judge the old job.
  if (!isAskedForIncome(context.bank, customer)) {
    delete answers.sourcesOfIncome;
    delete answers.incomeDetails;
  }
  return customer;
}
