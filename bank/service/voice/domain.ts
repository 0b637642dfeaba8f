import { setting } from '../../content/texts.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { lineRoutes } from './lines.ts';
import { CONTACT_CENTRE, issueVoiceToken, voiceCallOf } from './voiceCalls.ts';

function ownCall(context: Context, callSid: string) {
  const call = voiceCallOf(context.bank, currentCustomer(context).id, callSid);
  if (!call) throw forbidden('call');
  return call;
}

export const voice: Domain = {
  name: 'voice',
  schema: new URL('./schema.graphql', import.meta.url),
  routes: lineRoutes,
  texts: { 'contactService.voicecall.to.description': setting(CONTACT_CENTRE) },
  seed({ state }) {
    state.voice = { isAutomatic: true, tokens: [], calls: [] };
  },
  resolvers: {
    Query: {
      twilioVoiceToken: (_, __, context) => issueVoiceToken(context, currentCustomer(context).id),
      voiceConversation: (_, { callSid }, context) => ({ agentName: ownCall(context, callSid).agentName ?? null }),
    },
    Mutation: {
      createVoiceConversation(_, { input }, context) {
        const call = ownCall(context, input.callSid);
        if (input.customerId !== call.customerId) throw forbidden('customer');
        call.topic = input.topic ?? null;
        return { id: call.id };
      },
    },
  },
};
