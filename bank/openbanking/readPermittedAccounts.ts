/*
 * Finds the consent behind an access token and builds a view of the bank's accounts cut down to
 * what it allows. All of it is read at the time of the call, so an ended consent or a closed
 * account takes effect at the next read. Data without a permission is undefined, which tells it
 * apart from an empty list.
 */
import { AccountStatus } from '../accounts/accounts.ts';
import { balanceOf, decimalPlacesOf, movementsOf } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { hasPassed, permittedAccountIds } from './accountConsents.ts';

/** What a client's token opens: the permitted accounts, and of those the permitted kinds of data. Else null. */
export function readPermittedAccounts(bank: Bank, accessToken: string) {
  const consent = bank.state.accountConsents.find((held) => held.accessToken === accessToken);
  if (consent?.status !== 'AUTHORISED' || hasPassed(bank, consent.expirationDate)) return null;

  const ids = permittedAccountIds(consent);
  const { permissions, transactionFromDate } = consent;
  // Movements get their currency before the lists are merged, or they could no longer be told
  // apart. Dates are compared as text: one equal to transactionFromDate is kept, and the newest
  // comes first.
  return bank.state.accounts
    .filter(({ id, status }) => ids.includes(id) && status !== AccountStatus.Closed)
    .map(({ id, kind, status, currencies }) => ({
      accountId: id,
      kind,
      status: permissions.includes('ReadAccountStatus') ? status : undefined,
      balances: permissions.includes('ReadAccountBalance')
        ? currencies.map((currency) => ({
            currency,
            amount: balanceOf(bank, id, currency).toFixed(decimalPlacesOf(currency)),
          }))
        : undefined,
      transactions: permissions.includes('ReadAccountTransaction')
        ? currencies
            .flatMap((currency) => movementsOf(bank, id, currency).map((movement) => ({ ...movement, currency })))
            .filter(({ at }) => at >= transactionFromDate)
            .sort((a, b) => b.at.localeCompare(a.at))
        : undefined,
    }));
}
