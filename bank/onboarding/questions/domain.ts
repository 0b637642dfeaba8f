/*
 * Connects the onboarding part of the GraphQL schema to the functions that check and store
 * answers. Some answers land on the customer and others in the application's `answers`, yet the
 * question mutations return the customer, so a client can read either kind back through the
 * Customer fields. Document uploads have their own list in the bank state, which starts empty at
 * seeding.
 */
import { distinct, optionalText } from '../../customer/answers/answerChecks.ts';
import { parseTaxInfo } from '../../customer/answers/parseTaxInfo.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import type { AccountPurposeInput } from '../../frame/schema.generated.ts';
import { findApplication } from '../applications.ts';
import { type Answers, openAnswers } from './answers.ts';
import { setAddress, setBirthplace, setOccupation } from './profileAnswers.ts';
import { setSourcesOfIncome } from './sourcesOfIncome.ts';
import { contextOf, createDocumentUpload, readDocumentUpload, updateOnboardingContext } from './travelRecord.ts';

const MAX_PURPOSE_LENGTH = 200;

/**
 * At least one value has to be truthy: { savings: false, others: ' ' } is refused, while a single
 * ticked purpose is enough.
 */
function parsePurpose(input: AccountPurposeInput): AccountPurposeInput {
  const purpose = { ...input, others: optionalText(input.others, 'purpose', MAX_PURPOSE_LENGTH) };
  if (!Object.values(purpose).some(Boolean)) throw invalidInput('Give at least one purpose.');
  return purpose;
}

/**
 * Replaces the given answers whole and leaves the others alone. Callers parse their input while
 * building the argument, so a refused input throws before the application is even opened.
 */
function record(context: Context, given: Answers) {
  const { customer, answers } = openAnswers(context);
  Object.assign(answers, given);
  return customer;
}

export const onboardingQuestions: Domain = {
  name: 'onboardingQuestions',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.documentUploads = [];
  },
  resolvers: {
    Query: {
      onboardingContext: (_, __, context) => contextOf(context.bank, currentCustomer(context)),
    },
    Mutation: {
      setOnboardingAccountPurpose: (_, { input }, context) => record(context, { accountPurpose: parsePurpose(input) }),
      setOnboardingAnticipatedLevelOfTransaction: (_, { input }, context) =>
        record(context, { anticipatedLevelOfTransaction: { ...input } }),
      setOnboardingSourceOfFund: (_, { input }, context) =>
        record(context, { sourcesOfFund: distinct(input.sources, 'sources') }),
      setOnboardingSourceOfIncome: (_, { input }, context) => setSourcesOfIncome(context, input),
      setOnboardingBirthplaceNationalitiesUsPerson: (_, { input }, context) => setBirthplace(context, input),
      // The parser runs before Object.assign does, so a refused list leaves the previous tax
      // residencies standing.
      setOnboardingTaxInfo: (_, { input }, context) =>
        Object.assign(openAnswers(context).customer, { taxInfo: parseTaxInfo(input.taxInfo) }),
      setOnboardingAddress: (_, { input }, context) => setAddress(context, input),
      setOnboardingOccupation: (_, { input }, context) => setOccupation(context, input),
      setOnboardingMarketingPermissions(_, { input }, context) {
        const { customer } = openAnswers(context);
        // The new set replaces the old one; a permission left out of the input is not carried
        // over.
        customer.preferences.marketingConsents = { ...input };
        return customer;
      },
      updateOnboardingContext: (_, { input }, context) => updateOnboardingContext(context, input),
      createDocumentUpload: (_, { input }, context) => createDocumentUpload(context, input),
    },
    Customer: {
      // Looks the application up without opening it, so a mere read creates no answers, and a
      // customer without an application gets an empty object.
      onboardingAnswers: (customer, _, { bank }) => findApplication(bank, customer)?.answers ?? {},
      documentUpload: (customer, { documentUploadId }, { bank }) =>
        readDocumentUpload(bank, customer, documentUploadId),
    },
  },
};
