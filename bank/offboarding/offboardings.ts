import { randomUUID } from 'node:crypto';
import type { Decimal } from 'decimal.js';
import { accountsOf, closeAccount } from '../accounts/accounts.ts';
import { payInterestEarly } from '../accounts/interest.ts';
import { type CardLock, isBlocked, mainCardOf, UNLOCK_DEED } from '../cards/cards.ts';
import type { Customer, Offboarding } from '../customer/customer.ts';
import { BankError, forbidden, invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { UpdateOffboardingInput } from '../frame/schema.generated.ts';
import { addDays, startOfDay } from '../frame/time.ts';
import { tellOfDeed } from '../identity/stepUp.ts';
import { checklistOf } from './DomainClosure.ts';
import { settleDependents } from './endings.ts';

const MAX_REASON_LENGTH = 255;

const isOpen = ({ status }: Offboarding) => status === 'CREATED' || status === 'CREATING';

function ownOffboarding(customer: Customer, id: string): Offboarding {
  const offboarding = customer.offboardings.find((known) => known.id === id && known.initiationType === 'VOLUNTARY');
  if (!offboarding) throw forbidden('closure');
  return offboarding;
}

function openOffboarding(customer: Customer, id: string): Offboarding {
  const offboarding = ownOffboarding(customer, id);
  if (offboarding.status === 'CANCELLED') throw new BankError('ERR_CUST_063', 'This closure has been cancelled.');
  if (!isOpen(offboarding)) throw invalidInput('This closure has ended.');
  return offboarding;
}

/** Gives the closure that is open, if there is one. */
export function initOffboarding(customer: Customer): Offboarding {
  if (customer.extendedStatus !== 'ACTIVE') throw forbidden('account');
  const open = customer.offboardings.find((known) => isOpen(known) && known.initiationType === 'VOLUNTARY');
  if (open) return open;

  const offboarding: Offboarding = {
    id: randomUUID(),
    status: 'CREATED',
    initiationType: 'VOLUNTARY',
    hasCardBlocked: false,
    reason: null,
  };
  customer.offboardings.push(offboarding);
  return offboarding;
}

export function saveReasons(customer: Customer, { offboardingId, reason }: UpdateOffboardingInput): Offboarding {
  const offboarding = openOffboarding(customer, offboardingId);
  const predefinedReason = reason.predefinedReason || null;
  const customReason = reason.customReason?.trim() || null;
  if (!predefinedReason && !customReason) throw invalidInput('Give a reason.');
  if ([predefinedReason, customReason].some((text) => text && text.length > MAX_REASON_LENGTH)) {
    throw invalidInput('The reason is too long.');
  }
  offboarding.reason = { predefinedReason, customReason };
  return offboarding;
}

function payInterestOfDay(bank: Bank, customer: Customer, offboarding: Offboarding): void {
  payInterestEarly(bank, customer.id);
  offboarding.interestPaidOn = bank.clock.today();
}

/** The cards stay locked for as long as the closure is open, and no interest waits for the end of the month. */
export function blockCards(bank: Bank, customer: Customer, id: string): Offboarding {
  const offboarding = openOffboarding(customer, id);
  offboarding.hasCardBlocked = true;
  payInterestOfDay(bank, customer, offboarding);
  return offboarding;
}

export function* dueInterestOfLeavers(bank: Bank): Iterable<DueWork> {
  for (const customer of Object.values(bank.state.customers)) {
    for (const offboarding of customer.offboardings) {
      if (!isOpen(offboarding) || !offboarding.interestPaidOn) continue;
      yield {
        at: startOfDay(addDays(offboarding.interestPaidOn, 1)),
        run: () => payInterestOfDay(bank, customer, offboarding),
      };
    }
  }
}

export const closureLockOf = ({ state }: Bank, customerId: string): CardLock | undefined =>
  state.customers[customerId]?.offboardings.some((known) => isOpen(known) && known.hasCardBlocked)
    ? 'AccountCloses'
    : undefined;

/** With it ends what locked the cards, and a card that pays again is told of. */
export function cancelOffboarding(bank: Bank, customer: Customer, id: string): Offboarding {
  if (ownOffboarding(customer, id).status === 'CANCELLED') return ownOffboarding(customer, id);
  const offboarding = openOffboarding(customer, id);
  offboarding.status = 'CANCELLED';
  const card = mainCardOf(bank, customer.id);
  if (offboarding.hasCardBlocked && card && !isBlocked(bank, card)) tellOfDeed(bank, customer, UNLOCK_DEED);
  return offboarding;
}

export function endRelationship(bank: Bank, customer: Customer): void {
  customer.pushNotification = null;
  for (const { closure } of bank.domains) closure?.close?.(bank, customer.id);
  settleDependents(bank, { kind: 'customer', id: customer.id, customerId: customer.id });
  for (const account of accountsOf(bank, customer.id)) closeAccount(bank, account.id);
  customer.extendedStatus = 'CLOSED';
}

export function submitOffboarding(bank: Bank, customer: Customer, id: string, reviewedCashback: Decimal): Offboarding {
  if (ownOffboarding(customer, id).status === 'SUBMITTED') return ownOffboarding(customer, id);
  const offboarding = openOffboarding(customer, id);
  if (!offboarding.reason || !offboarding.hasCardBlocked) throw invalidInput('A step of the closure is missing.');
  payInterestEarly(bank, customer.id);
  const { obstacles: open, ineligibleCashback } = checklistOf(bank, customer.id);
  if (open.length > 0) {
    throw new BankError('ERR_CUST_060', 'Something stands in the way.', { requirements: open.map(({ key }) => key) });
  }
  if (ineligibleCashback.gt(reviewedCashback)) {
    throw new BankError('ERR_CUST_062', 'The customer would give up more than they were told.');
  }

  // Nobody can take it back, and no push reaches them any more.
  tellOfDeed(bank, customer, { en: 'Close your Kiv account', zh: '結束你的 Kiv 戶口' });
  endRelationship(bank, customer);
  offboarding.status = 'SUBMITTED';
  return offboarding;
}
