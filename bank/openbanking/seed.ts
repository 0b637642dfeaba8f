/*
 * Fills the open-banking lists with sample data by calling the same functions that real requests
 * use: request, authorise, permit accounts, exchange the code. The linked bank takes a shortcut
 * past its approval page and code.
 */
import { randomUUID } from 'node:crypto';
import { AccountStatus, accountsOf, mainAccountOf } from '../accounts/accounts.ts';
import { CAST } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import type { PermissionCode } from '../frame/schema.generated.ts';
import { daysAgo } from '../frame/seeding.ts';
import { DAY, later } from '../frame/time.ts';
import { authorise, exchangeCode, permitAccounts, requestConsent } from './accountConsents.ts';
import { startConsent } from './consents.ts';

const EVERYTHING: PermissionCode[] = [
  'ReadAccountAvailability',
  'ReadAccountStatus',
  'ReadAccountBalance',
  'ReadAccountTransaction',
];

/** A client reads two of Ada's accounts for five more days, and she has linked one bank. */
export function seedOpenBanking(bank: Bank): void {
  // Must come first, since the calls below add to these lists. Seeding again starts from empty
  // ones.
  Object.assign(bank.state, { consumerConsents: [], accountConsents: [], clientConnections: [] });
  const customerId = CAST.ada.id;
  const clientId = 'pocket-ledger';
  // The first open goal is shared; with none, the cut below gives an empty list and the seed still
  // works.
  const goals = accountsOf(bank, customerId, 'goal').filter(({ status }) => status === AccountStatus.Open);

  // A consent for 90 days, requested 85 days ago, has 90 − 85 = 5 days left.
  daysAgo(bank, 85, () => {
    const consent = requestConsent(bank, clientId, [...EVERYTHING], 90);
    const { consentId } = consent;
    const code = authorise(bank, customerId, consent);
    permitAccounts(bank, customerId, {
      consentId,
      permittedDepositMainAccountId: mainAccountOf(bank, customerId).id,
      permittedDepositSubAccountIds: goals.slice(0, 1).map(({ id }) => id),
    });
    const accessToken = exchangeCode(bank, clientId, code);
    // The client's own record of the token; without it the client page would not list this
    // connection.
    bank.state.clientConnections.push({ state: randomUUID(), clientId, consentId, accessToken });
  });

  const expirationDate = later(bank.clock.now(), 60 * DAY);
  const linked = startConsent(bank, customerId, {
    bankId: 'peak-savings',
    permissions: [...EVERYTHING],
    expirationDate,
  });
  linked.status = 'AUTHORISED';
}
