/*
 * Moves money between a customer's main account and their locked one. Both directions find the
 * locked account, check the amount and the balance, and book last, through `move`. Locking may
 * open the account on the way, while releasing needs one that exists and has been authorised by
 * the caller.
 */
import { AccountStatus, accountsOf, mainAccountOf, openAccount } from '../../accounts/accounts.ts';
import { ownTransfer } from '../../accounts/transfers.ts';
import type { Execution } from '../../activities/executePayment.ts';
import { balanceOf, canAfford, decimalPlacesOf } from '../../activities/ledger.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { ZuzuvOvuvTransferInput } from '../../frame/schema.generated.ts';
import { bookOrHold } from '../ownAccounts/ownTransfers.ts';
import { refusal } from '../refusal.ts';

/**
 * Also the list of currencies that can be locked: `lockMoney` refuses any that is not here.
 */
export const MINIMUM_BALANCES = [
  { denomination: 'HKD', minimumInitialBalanceAmount: '1000' },
  { denomination: 'USD', minimumInitialBalanceAmount: '100' },
  { denomination: 'CNY', minimumInitialBalanceAmount: '1000' },
] as const;

/**
 * Without an id, undefined means that the customer has no open locked account yet. With an id,
 * anything but a match is forbidden, including having no account at all.
 */
function lockedAccountOf({ bank, customer }: Execution, accountId?: string) {
  const account = accountsOf(bank, customer.id, 'locked').find(({ status }) => status === AccountStatus.Open);
  if (accountId !== undefined && account?.id !== accountId) throw forbidden('account');
  return account;
}

/**
 * Malformed amounts are refused before the balance is looked at. The currency must be one the main
 * account holds, in either direction.
 */
function checkMovable({ bank, customer }: Execution, from: string, { currency, amount }: ZuzuvOvuvTransferInput) {
  const isHeld = mainAccountOf(bank, customer.id).currencies.includes(currency);
  if (!isHeld || amount.lte(0) || amount.decimalPlaces() > decimalPlacesOf(currency)) throw refusal('Invalid');
  if (!canAfford(bank, from, currency, amount)) throw refusal('InsufficientBalance');
}

function move(execution: Execution, from: string, to: string, input: ZuzuvOvuvTransferInput) {
  const { requestId, currency: unit, amount } = input;
  const description = { ...ownTransfer(execution.customer.id), originalId: requestId };
  bookOrHold(execution, requestId, { from, to, unit, amount }, description);
}

/** Opens the account for a customer who has none. */
export function lockMoney(execution: Execution, input: ZuzuvOvuvTransferInput, accountId?: string): void {
  const { bank, customer } = execution;
  const { currency, amount } = input;
  const main = mainAccountOf(bank, customer.id);
  const existing = lockedAccountOf(execution, accountId);
  const minimum = MINIMUM_BALANCES.find(({ denomination }) => denomination === currency)?.minimumInitialBalanceAmount;
  if (!minimum) throw refusal('Invalid');
  checkMovable(execution, main.id, input);
  // The minimum counts per currency, and again once the balance is back at zero. A first 500 HKD
  // is refused, but after 1000 HKD another 500 is fine.
  const isFirst = !existing || balanceOf(bank, existing.id, currency).isZero();
  if (isFirst && amount.lt(minimum)) throw refusal('BelowMinimumBalance');

  // Opened only after every check above, so a refused request leaves no empty account behind. It
  // starts without currencies and gains each one when it is first locked.
  const account = existing ?? openAccount(bank, customer.id, [], { kind: 'locked' });
  if (!account.currencies.includes(currency)) account.currencies.push(currency);
  move(execution, main.id, account.id, input);
}

export function releaseMoney(
  execution: Execution,
  input: ZuzuvOvuvTransferInput,
  accountId: string,
  authorise: () => void,
): void {
  // Called for its refusal alone; the account it gives is not needed.
  lockedAccountOf(execution, accountId);
  checkMovable(execution, accountId, input);
  // Must stay between the checks and the booking: if it throws, no money has moved.
  authorise();
  move(execution, accountId, mainAccountOf(execution.bank, execution.customer.id).id, input);
}
