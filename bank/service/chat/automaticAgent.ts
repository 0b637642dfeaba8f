import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { SAMPLE_PDF, SAMPLE_PHOTO } from './samples.ts';
import { AUTOMATIC_AGENT, addMessage, endConversation, type Thread } from './threads.ts';

type Words = readonly [en: string, zh: string];

const INTRODUCTION: Words = [
  'I’m the practice bank’s automatic agent. A person can take over at the support desk on /practice. Write “photo” or “pdf” to get a file, or “bye” to end the chat.',
  '我是練習銀行的自動客服，真人可在 /practice 的客戶服務台接手。輸入「photo」或「pdf」可收取檔案，輸入「bye」可結束對話。',
];
const NOTED: Words = ['Thanks, I’ve added that to your enquiry.', '謝謝，已記錄在你的查詢內。'];
const FILE_RECEIVED: Words = ['Thanks, your file has arrived.', '謝謝，已收到你的檔案。'];
const GOODBYE: Words = ['Thanks for chatting with us. Take care!', '多謝你的查詢，再見！'];

const LOSS: Words = [
  'Please lock your card now on its page in the app. You can order a new one there too.',
  '請立即在應用程式的卡頁面鎖卡，你亦可在該處申請補發。',
];
const BORROWING: Words = [
  'Your balance, next repayment and due date are under Borrow.',
  '你可在「借貸」查看結欠、下期還款額及到期日。',
];
const ADVICE = new Map<string, Words>([
  [
    'accountsAndDeposits',
    ['Your balances, deposits and statements are under Accounts.', '你可在「戶口」查看結餘、存款及月結單。'],
  ],
  [
    'payments',
    [
      'Most transfers arrive within seconds. Each shows its status in your activity.',
      '大部分轉賬即時到賬，你可在交易紀錄查看狀態。',
    ],
  ],
  [
    'cards',
    ['You can lock your card and change its limits on its page in the app.', '你可在應用程式的卡頁面鎖卡及更改限額。'],
  ],
  [
    'marketing',
    ['Current offers and what you have earned are under Rewards.', '你可在「獎賞」查看最新優惠及已賺取的獎賞。'],
  ],
  ['investmentGeneral', ['Your holdings and orders are under Invest.', '你可在「投資」查看持倉及交易指示。']],
  ['insuranceGeneral', ['Your policies and claims are under Insurance.', '你可在「保險」查看保單及索償。']],
  ['personalLoan', BORROWING],
  ['lendingAccount', BORROWING],
  ['reportLoss', LOSS],
  ['kivPlusReportLoss', LOSS],
]);

function reply(bank: Bank, thread: Thread) {
  thread.replyAt = null;
  const conversation = thread.messages.slice(thread.messages.findLastIndex(({ kind }) => kind === 'STARTED'));
  const written = conversation.filter(({ author }) => author === thread.customerId);
  const isChinese = written.some(({ text }) => /\p{Script=Han}/u.test(text));
  const say = ([en, zh]: Words) => addMessage(bank, thread, AUTOMATIC_AGENT, { text: isChinese ? zh : en });

  const last = written.at(-1);
  const word = last?.text.trim().toLowerCase();
  if (word === 'photo' || word === 'pdf') {
    addMessage(bank, thread, AUTOMATIC_AGENT, { attachment: word === 'pdf' ? SAMPLE_PDF : SAMPLE_PHOTO });
  } else if (word === 'bye' || word === 'end') {
    say(GOODBYE);
    endConversation(bank, thread);
  } else if (last?.attachment) {
    say(FILE_RECEIVED);
  } else if (conversation.some(({ author }) => author === AUTOMATIC_AGENT)) {
    say(NOTED);
  } else {
    say(ADVICE.get(thread.topic) ?? NOTED);
    say(INTRODUCTION);
  }
}

export const dueReplies = (bank: Bank): DueWork[] =>
  bank.state.chats.threads.flatMap((thread) =>
    thread.replyAt ? { at: thread.replyAt, run: () => reply(bank, thread) } : [],
  );
