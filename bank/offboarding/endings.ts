import { closeUp, type Wording } from '../content/DomainContent.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { DependentOutcome } from '../frame/schema.generated.ts';
import { notify } from '../notifications/notify.ts';
import { rememberListedNames } from '../payments/payees/knownNames.ts';

/** One thing that ends while others may rest on it. */
export interface Ending {
  readonly kind: 'account' | 'linkedBank' | 'creditLine' | 'customer' | 'payee' | 'buying';
  /** By which the records that rest on it know it. */
  readonly id: string;
  readonly customerId: string;
  /** It ends for this customer alone, as when they leave a shared account. What rests on it for others goes on. */
  readonly isForThemAlone?: boolean;
  /** The account that takes over. Without one, what used the account that ends has to end too. */
  readonly successorId?: string;
  /** Begins the message to those whose arrangements end with it. Say it when no account has closed. */
  readonly reason?: Wording;
}

/** What rests on it: a standing order on the account that pays, or on the person who is paid. */
export interface Dependent {
  /** Whose it is. */
  readonly customerId: string;
  /** As they know it: "Transfer of 500.00 HKD to Ben". */
  readonly title: Wording;
  /** It goes on from elsewhere, ends with a message to its customer, or holds up the ending. */
  readonly outcome: DependentOutcome;
  /** Carries the outcome out. */
  settle?(): void;
}

/** The fate of an arrangement that uses an account. */
export const passOn = (
  { successorId }: Ending,
  { use, end }: { use(accountId: string): void; end(): void },
): Pick<Dependent, 'outcome' | 'settle'> =>
  successorId ? { outcome: 'GOES_ON', settle: () => use(successorId) } : { outcome: 'ENDS', settle: end };

declare module '../frame/domain.ts' {
  interface Domain {
    /** What of this domain rests on something that is about to end, and what will become of it. Changes nothing. */
    dependents?(bank: Bank, ending: Ending): Iterable<Dependent>;
  }
}

declare module '../notifications/notify.ts' {
  interface NotificationData {
    ARRANGEMENTS_ENDED: Record<string, never>;
  }
}

/** Also read by others than the one who has closed it, so it names nobody. */
const ACCOUNT_CLOSED = { en: 'An account that was needed has closed.', zh: '所需的戶口已經結束。' };

export const dependentsOf = (bank: Bank, ending: Ending): Dependent[] =>
  bank.domains
    .flatMap((domain) => [...(domain.dependents?.(bank, ending) ?? [])])
    .filter(({ customerId }) => !ending.isForThemAlone || customerId === ending.customerId);

function tellOfEnded(bank: Bank, customerId: string, titles: readonly Wording[], reason = ACCOUNT_CLOSED) {
  notify(bank, customerId, 'ARRANGEMENTS_ENDED', {
    title: { en: 'Something you set up has ended', zh: '你的安排已終止' },
    body: {
      en: `${reason.en} This has ended with it: ${titles.map(({ en }) => en).join('; ')}.`,
      zh: `${reason.zh}以下安排亦隨之終止：${titles.map(({ zh }) => zh).join('；')}。`,
    },
    data: {},
  });
}

/** Call it before the thing ends: it refuses while something holds that up. */
export function settleDependents(bank: Bank, ending: Ending): void {
  const dependents = dependentsOf(bank, ending);
  if (dependents.some(({ outcome }) => outcome === 'HOLDS_UP')) {
    throw new BankError('ERR_CUST_061', 'Something that rests on it has to be settled first.');
  }
  rememberListedNames(bank, ending.customerId);
  for (const dependent of dependents) dependent.settle?.();
  const ended = dependents.filter(({ outcome }) => outcome === 'ENDS');
  for (const [customerId, theirs] of Map.groupBy(ended, (dependent) => dependent.customerId)) {
    const titles = theirs.map(({ title }) => title);
    tellOfEnded(bank, customerId, titles, ending.reason);
  }
}

/** For the page on which the customer decides about the ending. */
export function describeDependents(bank: Bank, ending: Ending, language: keyof Wording) {
  return dependentsOf(bank, ending)
    .filter(({ customerId }) => customerId === ending.customerId)
    .map(({ title, outcome }) => ({ title: closeUp(title)[language], outcome }));
}
