import { languageOf } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';
import type { HttpRoute } from '../frame/domain.ts';
import { callRoutesUnder } from './callRoutesUnder.ts';
import { joinRoom, keepAlive, ROOMS_PATH, runningCalls, type VideoCall } from './videoCalls.ts';

const WORDS = {
  en: {
    agentName: 'Mandy Lau',
    waiting: 'This is the practice bank. Answer your call at the support desk on its page, /practice.',
    greeting: 'Hello! Please hold your ID card up to the camera.',
    code: (code: string) => `Thank you. Your code is ${code}.`,
  },
  zh: {
    agentName: '劉小姐',
    waiting: '這是練習銀行。請在 /practice 頁面的客戶服務台接聽通話。',
    greeting: '你好！請向鏡頭出示你的身份證。',
    code: (code: string) => `謝謝。你的驗證碼是 ${code}。`,
  },
};

/** These calls carry no sound, so what the caller would hear travels as a caption. */
function describeRoom({ status, conversation, code }: VideoCall) {
  if (!conversation) return { status };
  const words = WORDS[languageOf(conversation.language)];
  if (status === 'waiting') return { status, caption: words.waiting };
  return { status, agentName: words.agentName, caption: code ? words.code(code) : words.greeting };
}

const route = callRoutesUnder(ROOMS_PATH);
const callOf = (bank: Bank, key: unknown) => runningCalls(bank).find((call) => call.key === key);

const ENDED = { status: 'ended' };

/** What the app's stand-in for a video service talks to. */
export const roomRoutes: HttpRoute[] = [
  route('join', (bank, { ticket }) => {
    const call = joinRoom(bank, ticket);
    return call && { roomSid: call.id, key: call.key };
  }),

  route('stay', (bank, { key, isMuted }) => {
    const call = callOf(bank, key);
    if (!call) return ENDED;
    keepAlive(bank, call);
    call.isMuted = isMuted === true;
    return describeRoom(call);
  }),

  route('leave', (bank, { key }) => {
    const call = callOf(bank, key);
    if (call) call.status = 'ended';
    return ENDED;
  }),
];
