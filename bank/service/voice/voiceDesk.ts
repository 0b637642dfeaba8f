import { nameForStaff } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { BadInput } from '../../practice/Input.ts';
import { acceptVoiceCall, runningVoiceCalls } from './voiceCalls.ts';

function requireCall(bank: Bank, id: string) {
  const call = runningVoiceCalls(bank).find((candidate) => candidate.id === id);
  if (!call) throw new BadInput('The caller has hung up.');
  return call;
}

export function describeVoiceDesk(bank: Bank) {
  return {
    isAutomatic: bank.state.voice.isAutomatic,
    calls: runningVoiceCalls(bank).flatMap(({ id, customerId, status, queue, topic = null, language, isMuted }) => {
      const customer = bank.state.customers[customerId];
      if (!customer) return [];
      return { id, name: nameForStaff(customer), status, queue, topic, language, isMuted };
    }),
  };
}

export function setAutomaticAgent(bank: Bank, isAutomatic: boolean): void {
  bank.state.voice.isAutomatic = isAutomatic;
}

export const answerVoiceCall = (bank: Bank, id: string) => acceptVoiceCall(bank, requireCall(bank, id));

/** To everybody who is talking to the agent. */
export function sayOnVoiceCalls(bank: Bank, text: string): void {
  const answered = runningVoiceCalls(bank).filter(({ status }) => status === 'answered');
  if (answered.length === 0) throw new BadInput('Answer a voice call first.');
  for (const call of answered) call.words.push(text);
}

export function endVoiceCall(bank: Bank, id: string): void {
  requireCall(bank, id).status = 'ended';
}
