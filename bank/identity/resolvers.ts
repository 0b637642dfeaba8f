import type { FileInput } from '../base/uploads.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import { credentialsOf, MAX_TRIES } from './credentials.ts';
import { Aaid } from './fido.ts';
import { type HistoryQuery, readHistory } from './history.ts';
import {
  type CompletionInput,
  completeRegistration,
  createRegistration,
  createSelfieUploadForm,
  selfieUploadStatus,
} from './registrations.ts';

export const resolvers: Resolvers = {
  Query: {
    authenticationEvents: (_: unknown, query: HistoryQuery, context: Context) =>
      readHistory(context.bank, currentCustomer(context).id, query),

    selfiesStatus(_: unknown, __: unknown, context: Context) {
      const { device, wrongSelfies } = credentialsOf(context.bank, currentCustomer(context).id);
      return { isRegistered: Boolean(device?.keys[Aaid.selfie]), isLocked: wrongSelfies >= MAX_TRIES };
    },
  },

  Mutation: {
    createFidoRegistration: (_: unknown, __: unknown, context: Context) => createRegistration(context, 'biometricKey'),

    completeFidoRegistration: (_: unknown, { input }: { input: CompletionInput }, context: Context) =>
      completeRegistration(context, input, 'biometricKey'),

    createSelfieRegistration: (_: unknown, __: unknown, context: Context) => createRegistration(context, 'selfie'),

    createSelfieUploadForm: (
      _: unknown,
      { data }: { data: { registrationChallengeId: string; fileData: FileInput } },
      context: Context,
    ) => createSelfieUploadForm(context, data.registrationChallengeId, data.fileData),

    selfieUploadStatus: (
      _: unknown,
      { input }: { input: { registrationChallengeId: string; fileId: string } },
      context: Context,
    ) => selfieUploadStatus(context, input.registrationChallengeId, input.fileId),

    completeSelfieRegistration: (_: unknown, { input }: { input: CompletionInput }, context: Context) =>
      completeRegistration(context, input, 'selfie'),
  },
};
