import { formatPhoneNumber, hasShownIdentity, nameForStaff } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { issueVideoCode } from '../identity/oneTimeCodes.ts';
import { BadInput } from '../practice/Input.ts';
import { runningCalls } from './videoCalls.ts';
import { closeVideoCase } from './videoCases.ts';
import { describeVoiceDesk } from './voice/voiceDesk.ts';

/** A call reaches the desk once the bank knows what it is about. */
const queueOf = (bank: Bank) =>
  runningCalls(bank).flatMap((call) => {
    const { conversation } = call;
    const customer = conversation && bank.state.customers[conversation.customerId];
    return customer ? { call, conversation, customer } : [];
  });

function requireCall(bank: Bank, id: string) {
  const found = queueOf(bank).find(({ call }) => call.id === id);
  if (!found) throw new BadInput('The caller has hung up.');
  return found;
}

export function describeDesk(bank: Bank) {
  return {
    isServiceHour: bank.state.service.isServiceHour,
    voice: describeVoiceDesk(bank),
    calls: queueOf(bank).map(({ call, conversation, customer }) => ({
      id: call.id,
      status: call.status,
      startedAt: call.startedAt,
      isMuted: call.isMuted,
      code: call.code ?? null,
      purpose: conversation.purpose,
      note: conversation.note,
      language: conversation.language,
      customer: customer.shortName,
      name: nameForStaff(customer),
      identity: hasShownIdentity(customer)
        ? { idCardNumber: customer.idCardNumber, dateOfBirth: customer.dateOfBirth }
        : null,
      phoneNumber: customer.phoneNumber && formatPhoneNumber(customer.phoneNumber),
      email: customer.email,
    })),
  };
}

export type Desk = ReturnType<typeof describeDesk>;

export function setServiceHours(bank: Bank, isOpen: boolean): void {
  bank.state.service.isServiceHour = isOpen;
}

export function answerCall(bank: Bank, id: string): void {
  requireCall(bank, id).call.status = 'answered';
}

export function giveCode(bank: Bank, id: string): string {
  const { call, conversation, customer } = requireCall(bank, id);
  if (call.status !== 'answered') throw new BadInput('Answer the call first.');
  if (conversation.purpose === 'identityCheck') throw new BadInput('An identity check has no code.');
  call.code = issueVideoCode(bank, customer, conversation.resourceId);
  return call.code;
}

/** Before a code has been given, this is the agent's refusal. */
export function endCall(bank: Bank, id: string): void {
  const { call, conversation } = requireCall(bank, id);
  call.status = 'ended';
  if (conversation.purpose === 'identityCheck') closeVideoCase(bank, conversation.resourceId);
}
