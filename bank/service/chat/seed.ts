import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Scenario } from '../../frame/domain.ts';
import { DAY, later, MINUTE } from '../../frame/time.ts';
import { SAMPLE_PDF, SAMPLE_PHOTO } from './samples.ts';
import {
  type Attachment,
  addMessage,
  CHANNEL_SWITCHES,
  DESK_AGENT,
  endConversation,
  openThreadOf,
  startConversation,
} from './threads.ts';

type Line = string | Attachment;

/** The customer speaks first, and the two take turns. A list is several messages in one turn. */
type Script = { topic: string; daysAgo: number; turns: readonly (Line | readonly Line[])[]; unread?: number };

const HISTORY: readonly Script[] = [
  {
    topic: 'accountsAndDeposits',
    daysAgo: 58,
    turns: [
      'Hello, can I take money out of a time deposit before it matures?',
      ['Hi, this is Mandy. Yes, you can.', 'The app shows you what it costs before you confirm.'],
      'And if I leave it, does it renew by itself?',
      'Only if you have chosen that. Otherwise the money and its interest return to your main account.',
      'Good to know, thank you.',
      'You’re welcome!',
    ],
  },
  {
    topic: 'marketing',
    daysAgo: 31,
    turns: [
      'I saw a new picture when I opened the app. Is that really from you?',
      ['Thanks for checking with us. It’s always worth asking.', 'Was it this one?', SAMPLE_PHOTO],
      'Yes, that’s it.',
      ['That one is ours.', 'We never send links that ask for your passcode.'],
      ['Understood.', SAMPLE_PHOTO],
    ],
  },
  {
    topic: 'payments',
    daysAgo: 12,
    turns: [
      ['I sent money to a friend last night.', 'She says it hasn’t arrived yet.'],
      ['Sorry to hear that. Let me look.', 'Her bank takes transfers in batches, so it arrives this morning.'],
      'She has it now. Thanks!',
      'Glad to hear it. Is there anything else?',
      'No, that’s all.',
    ],
  },
  {
    topic: 'cards',
    daysAgo: 2,
    unread: 2,
    turns: [
      ['Hi! I’m going to Japan next month.', 'Do I need to tell you before I use my card there?'],
      ['Hi, this is Mandy. How exciting!', 'There’s no need. Your card works in shops abroad as it does at home.'],
      'What about cash?',
      'Cash abroad has a limit of its own. You can set it in the app, just for the days of your trip.',
      'Should I pay in yen or in Hong Kong dollars?',
      'Choose yen. A shop’s own exchange rate is usually worse.',
      'Great. Is there a summary I can keep?',
      [SAMPLE_PDF, 'Here it is. Have a wonderful trip!'],
    ],
  },
];

const STILL_OPEN: Script = {
  topic: 'payments',
  daysAgo: 0,
  unread: 2,
  turns: [
    'Can I raise my transfer limit for one day?',
    ['Hi, this is Mandy. Yes, in the settings, under Daily limits.', 'It stays raised, so lower it again afterwards.'],
  ],
};

function play(
  bank: Bank,
  customerId: string,
  { topic, daysAgo, turns, unread = 0 }: Script,
  { staysOpen = false } = {},
) {
  const now = bank.clock.now();
  const lines = turns.flatMap((turn, index) =>
    [turn].flat().map((line) => ({ line, author: index % 2 ? DESK_AGENT : customerId })),
  );
  const at = <T>(step: number, work: () => T) =>
    bank.clock.at(later(now, -daysAgo * DAY - (lines.length - step) * MINUTE), work);

  const thread = at(0, () => startConversation(bank, customerId, { topic }));
  for (const [step, { line, author }] of lines.entries()) {
    at(step, () => addMessage(bank, thread, author, typeof line === 'string' ? { text: line } : { attachment: line }));
  }
  Object.assign(thread, { agent: DESK_AGENT, unreadCount: unread });
  if (!staysOpen) at(lines.length, () => endConversation(bank, thread));
}

export function seedChats(bank: Bank): void {
  bank.state.chats = { threads: [], sequence: 0 };
  bank.state.chatFiles = { uploads: [], links: [] };
  bank.state.chatTickets = [];
  bank.state.contactCentre = {
    isChatAvailable: true,
    isVoiceAvailable: true,
    isSurveyAvailable: true,
    isAppSupportCallAvailable: true,
  };
  for (const script of HISTORY) play(bank, CAST.ada.id, script);
}

function openChat(bank: Bank, customerId: string, script: Script) {
  const open = openThreadOf(bank, customerId);
  if (open) endConversation(bank, open);
  play(bank, customerId, script, { staysOpen: true });
}

const CHANNEL_NAMES = {
  isChatAvailable: 'chat',
  isVoiceAvailable: 'voice',
  isSurveyAvailable: 'survey',
  isAppSupportCallAvailable: 'app-support',
};

const group = 'Customer service';

export const scenarios: Scenario[] = [
  {
    name: 'open-chat',
    group,
    description: 'A chat with Mandy is open, with two unread messages.',
    apply: (bank, { id }) => openChat(bank, id, STILL_OPEN),
  },
  {
    name: 'long-chat',
    group,
    description: 'A chat of 1,000 messages is open.',
    apply(bank, { id }) {
      const turns = Array.from({ length: 1000 }, (_, index) => `Message ${index + 1}`);
      openChat(bank, id, { topic: 'others', daysAgo: 0, turns });
    },
  },
  ...CHANNEL_SWITCHES.map(
    (key): Scenario => ({
      name: `switch-${CHANNEL_NAMES[key]}`,
      group,
      description: `Turns the contact centre’s ${CHANNEL_NAMES[key]} channel off or on again, for everybody.`,
      apply({ state }) {
        state.contactCentre[key] = !state.contactCentre[key];
      },
    }),
  ),
];
