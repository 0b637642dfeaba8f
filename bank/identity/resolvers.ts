/*
 * Connects the GraphQL fields for login history, biometrics, selfies and the first passcode to the
 * functions that carry them out. The customer comes from the context and not from the arguments,
 * so a request reaches only its own customer's records. Apart from unpacking inputs, the one thing
 * worked out here is the status of selfies.
 */
import { currentCustomer } from '../customer/customer.ts';
import type { Resolvers } from '../frame/domain.ts';
import { credentialsOf, MAX_TRIES } from './credentials.ts';
import { Aaid } from './fido.ts';
import { readHistory } from './history.ts';
import {
  answerPasscodeRegistration,
  completeBiometricRegistration,
  completeRegistration,
  createBiometricRegistration,
  createPasscodeRegistration,
  createRegistration,
  createSelfieUploadForm,
  selfieUploadStatus,
} from './registrations.ts';

export const resolvers: Resolvers = {
  Query: {
    authenticationEvents: (_, query, context) => readHistory(context.bank, currentCustomer(context).id, query),

    selfiesStatus(_, __, context) {
      const { device, wrongSelfies } = credentialsOf(context.bank, currentCustomer(context).id);
      // The key belongs to the bound phone, so without a phone this is false, while the count of
      // wrong selfies is kept with the customer's credentials.
      return { isRegistered: Boolean(device?.keys[Aaid.selfie]), isLocked: wrongSelfies >= MAX_TRIES };
    },
  },

  Mutation: {
    // Goes through the check for a passcode, which a selfie registration below doesn't have.
    createFidoRegistration: (_, __, context) => createBiometricRegistration(context),

    completeFidoRegistration: (_, { input }, context) => completeBiometricRegistration(context, input),

    createPasscodeRegistration: (_, __, context) => createPasscodeRegistration(context),

    answerPasscodeRegistration: (_, { input }, context) => answerPasscodeRegistration(context, input),

    createSelfieRegistration: (_, __, context) => createRegistration(context, 'selfie'),

    createSelfieUploadForm: (_, { data }, context) =>
      createSelfieUploadForm(context, data.registrationChallengeId, data.fileData),

    selfieUploadStatus: (_, { input }, context) =>
      selfieUploadStatus(context, input.registrationChallengeId, input.fileId),

    // The kind is fixed here, so the id of a biometric registration can't be completed by this
    // mutation.
    completeSelfieRegistration: (_, { input }, context) => completeRegistration(context, input, 'selfie'),
  },
};
