import { currentCustomer, findCustomerByIdNumber } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import type { Purpose } from '../identity/journeys.ts';
import { findLive, isLive } from '../identity/records.ts';
import { issueCallToken, openConversation } from './videoCalls.ts';
import { findVideoCase } from './videoCases.ts';

const runningJourneys = (bank: Bank, purpose: Purpose) =>
  bank.state.identity.journeys.filter((journey) => journey.purpose === purpose && isLive(bank, journey));

function rebindingsOf(bank: Bank, idCardNumber: string) {
  const customerId = findCustomerByIdNumber(bank, idCardNumber)?.id;
  return runningJourneys(bank, 'rebinding').filter((journey) => journey.customerId === customerId);
}

const serviceHour = (_: unknown, __: unknown, { bank }: Context) => ({
  isServiceHour: bank.state.service.isServiceHour,
});

export const resolvers: Resolvers = {
  Query: {
    twilioVideoServiceHour: serviceHour,
    twilioVideoActionStepupServiceHour: serviceHour,

    twilioVideoToken: (_, __, context) => issueCallToken(context, context.session?.customerId ?? null),

    videoCase: (_, { staffIdentifier }, context) => ({
      isOpen: Boolean(findVideoCase(context.bank, currentCustomer(context).id, staffIdentifier)),
    }),

    twilioVideoRebindingToken(_, { input }, context) {
      const [journey] = rebindingsOf(context.bank, input.idCardNumber);
      if (!journey) throw forbidden('identity number');
      return issueCallToken(context, journey.customerId);
    },
  },

  Mutation: {
    createVideoRebindingConversation(_, { input }, { bank }) {
      const { roomSid, resourceId, language } = input;
      const journey = rebindingsOf(bank, input.hkId).find(({ deviceId }) => deviceId === resourceId);
      if (!journey) throw forbidden('phone');
      const { customerId } = journey;
      const note = input.customAttribute ?? null;
      return openConversation(bank, roomSid, { purpose: 'rebinding', customerId, resourceId, language, note });
    },

    createVideoForgotPasscodeConversation(_, { input }, { bank }) {
      const { roomSid, resourceId, language } = input;
      const journey = runningJourneys(bank, 'forgotPasscode').find(
        ({ deviceId, passed }) => deviceId === resourceId && passed.includes('device'),
      );
      if (!journey) throw forbidden('phone');
      const { customerId } = journey;
      return openConversation(bank, roomSid, {
        purpose: 'forgotPasscode',
        customerId,
        resourceId,
        language,
        note: null,
      });
    },

    createVideoIdvConversation(_, { input }, context) {
      const { bank } = context;
      const { roomSid, staffIdentifier, language } = input;
      const customerId = currentCustomer(context).id;
      const open = findVideoCase(bank, customerId, staffIdentifier);
      if (!open) throw forbidden('case');
      const about = { customerId, resourceId: open.id, language, note: null };
      return openConversation(bank, roomSid, { purpose: 'identityCheck', ...about });
    },

    createVideoActionStepupConversation(_, { input }, context) {
      const { bank } = context;
      const { roomSid, resourceId, language } = input;
      const customerId = currentCustomer(context).id;
      const request = findLive(bank, bank.state.identity.stepUpRequests, resourceId);
      if (request?.customerId !== customerId) throw forbidden('step-up');
      // The agent is told what the bank is holding back, whatever action the app names.
      const note = request.hasScamWarning ? `${request.summary.en}, under a scam warning` : request.summary.en;
      return openConversation(bank, roomSid, { purpose: 'stepUp', customerId, resourceId, language, note });
    },
  },
};
