import type { Bank } from '../../frame/bank.ts';
import type { HttpRoute } from '../../frame/domain.ts';
import { callRoutesUnder } from '../callRoutesUnder.ts';
import { dial, holdLine, LINES_PATH, runningVoiceCalls } from './voiceCalls.ts';

const route = callRoutesUnder(LINES_PATH);
const callOf = (bank: Bank, key: unknown) => runningVoiceCalls(bank).find((call) => call.key === key);

const ENDED = { status: 'ended' };

/** What the app's stand-in for a voice service talks to. The agent's words travel as text, and the phone speaks them. */
export const lineRoutes: HttpRoute[] = [
  route('dial', (bank, fields) => {
    const call = dial(bank, fields);
    return call && { callSid: call.id, key: call.key };
  }),

  route('stay', (bank, { key, isMuted }) => {
    const call = callOf(bank, key);
    if (!call) return ENDED;
    holdLine(bank, call);
    call.isMuted = isMuted === true;
    return { status: call.status, words: call.words };
  }),

  route('leave', (bank, { key }) => {
    const call = callOf(bank, key);
    if (call) call.status = 'ended';
    return ENDED;
  }),
];
