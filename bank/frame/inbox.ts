import type { Bank } from './bank.ts';

export interface Message {
  readonly id: number;
  readonly sentAt: string;
  readonly channel: 'sms' | 'email' | 'push' | 'call' | 'letter';
  /** A phone number such as "+852 55500101", an e-mail address, a push token or the name on a letter. */
  readonly to: string;
  readonly customerId: string | null;
  readonly text: string;
  /** The one-time or activation code that the text holds. */
  readonly code?: string;
  /** What a push hands to the app. */
  readonly data?: Readonly<Record<string, string>>;
}

declare module './domain.ts' {
  interface BankState {
    /** Newest first. */
    inbox: Message[];
  }
}

const INBOX_LENGTH = 100;

/** Stands in for the phone and mail networks: the message lands on the practice page. */
export function sendMessage(bank: Bank, message: Omit<Message, 'id' | 'sentAt'>): void {
  const { inbox } = bank.state;
  const sent = { ...message, id: (inbox[0]?.id ?? 0) + 1, sentAt: bank.clock.now().toISOString() };
  bank.state.inbox = [sent, ...inbox].slice(0, INBOX_LENGTH);
  if (message.code) bank.announce(`${message.channel} to ${message.to}: ${message.text}`);
}
