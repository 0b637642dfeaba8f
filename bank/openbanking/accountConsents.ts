import { randomUUID } from 'node:crypto';
import { type AccountKind, AccountStatus, ownAccount } from '../accounts/accounts.ts';
import { BankError, forbidden, invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { OAuthAuthorizeInput, PermissionCode, PermitAccountsInput } from '../frame/schema.generated.ts';
import { addDays, DAY, dayOf, endOfDay, later, MINUTE } from '../frame/time.ts';
import { registeredAddressOf } from './clients.ts';

const REQUEST_LIFETIME = 15 * MINUTE;
const CODE_LIFETIME = 10 * MINUTE;
const TRANSACTION_HISTORY = 90 * DAY;

/** A customer's leave for an open-API client to read their accounts here. */
interface AccountConsent {
  consentId: string;
  clientId: string;
  /** The earlier consent that the client has asked to renew. */
  renewsConsentId?: string;
  /** A request is nobody's until a customer answers it. */
  customerId?: string;
  permissions: PermissionCode[];
  status: 'AWAITING_AUTHORISATION' | 'AWAITING_ACCOUNTS' | 'AUTHORISED' | 'REJECTED' | 'REVOKED';
  creationDate: string;
  statusUpdateDate: string;
  expirationDate: string;
  transactionFromDate: string;
  transactionToDate: string;
  permittedDepositMainAccountId?: string;
  permittedDepositSubAccountIds: string[];
  permittedInvestmentCashAccountId?: string;
  grant?: { code: string; expiresAt: string };
  accessToken?: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    accountConsents: AccountConsent[];
  }
}

export const hasPassed = (bank: Bank, instant: string) => new Date(instant) <= bank.clock.now();

function setStatus(bank: Bank, consent: AccountConsent, status: AccountConsent['status']) {
  consent.status = status;
  consent.statusUpdateDate = bank.clock.now().toISOString();
}

export function requestConsent(
  bank: Bank,
  clientId: string,
  permissions: PermissionCode[],
  days: number,
  renewsConsentId?: string,
) {
  const now = bank.clock.now().toISOString();
  const expirationDate = endOfDay(addDays(dayOf(now), days));
  const consent: AccountConsent = {
    consentId: randomUUID(),
    clientId,
    renewsConsentId,
    permissions,
    status: 'AWAITING_AUTHORISATION',
    creationDate: now,
    statusUpdateDate: now,
    expirationDate,
    transactionFromDate: later(now, -TRANSACTION_HISTORY),
    transactionToDate: expirationDate,
    permittedDepositSubAccountIds: [],
  };
  bank.state.accountConsents.push(consent);
  return consent;
}

/** Also those that have run out: they wait to be renewed or removed. */
export const accountConsentsOf = (bank: Bank, customerId: string) =>
  bank.state.accountConsents.filter((held) => held.customerId === customerId && held.status === 'AUTHORISED');

/** A customer may answer again, as after a lost reply, until the client has collected its token. */
function assertOpen(bank: Bank, consent: AccountConsent) {
  const isAnswered = consent.accessToken || consent.status === 'REJECTED' || consent.status === 'REVOKED';
  if (isAnswered || hasPassed(bank, later(consent.creationDate, REQUEST_LIFETIME))) {
    throw new BankError('ERR_IADS_REQUEST_EXPIRED', 'The request has run out or has been answered.');
  }
}

/** Anybody can write a link, so it has to agree with what the client registered. */
function findRequested(bank: Bank, customerId: string, request: OAuthAuthorizeInput, origin: string) {
  const consent = bank.state.accountConsents.find(({ consentId }) => consentId === request.consentId);
  if (
    !consent ||
    consent.clientId !== request.clientId ||
    (consent.customerId ?? customerId) !== customerId ||
    request.redirectUri !== registeredAddressOf(consent.clientId, origin) ||
    request.responseType !== 'code' ||
    request.scope !== 'accounts'
  ) {
    throw new BankError('ERR_IADS_INVALID_REQUEST', 'The request is not one that a registered client made.');
  }
  return consent;
}

export function checkRequest(bank: Bank, customerId: string, request: OAuthAuthorizeInput, origin: string) {
  const consent = findRequested(bank, customerId, request, origin);
  assertOpen(bank, consent);
  return consent;
}

/** May be said again, so that the client hears of it after a lost reply too. */
export function declineRequest(bank: Bank, customerId: string, request: OAuthAuthorizeInput, origin: string): void {
  const consent = findRequested(bank, customerId, request, origin);
  if (consent.status === 'REJECTED') return;
  assertOpen(bank, consent);
  endConsent(bank, consent, 'REJECTED');
}

/** Gives the client's code, which opens nothing until the accounts are permitted. */
export function authorise(bank: Bank, customerId: string, consent: AccountConsent): string {
  consent.customerId = customerId;
  consent.grant = { code: randomUUID(), expiresAt: later(bank.clock.now(), CODE_LIFETIME) };
  if (consent.status === 'AWAITING_AUTHORISATION') setStatus(bank, consent, 'AWAITING_ACCOUNTS');
  return consent.grant.code;
}

export function endConsent(bank: Bank, consent: AccountConsent, status: 'REJECTED' | 'REVOKED'): void {
  setStatus(bank, consent, status);
  delete consent.grant;
  delete consent.accessToken;
}

/** The customer is told that the client reads nothing more, so whatever else they have permitted it ends as well. */
export function stopSharing(bank: Bank, customerId: string, consent: AccountConsent): void {
  const isSameClient = ({ clientId }: AccountConsent) => clientId === consent.clientId;
  const inForce = accountConsentsOf(bank, customerId);
  // A late repeat ends nothing that was permitted since.
  const ended = inForce.includes(consent) ? inForce.filter(isSameClient) : [consent];
  for (const each of ended) endConsent(bank, each, 'REVOKED');
}

/**
 * The consent that this one would take the place of. Only the client can name it: any other request may come from
 * somebody else who uses the same client, and must not be taken for the customer's own going on.
 */
export const findRenewed = (bank: Bank, customerId: string, { clientId, renewsConsentId }: AccountConsent) =>
  accountConsentsOf(bank, customerId).find((held) => held.clientId === clientId && held.consentId === renewsConsentId);

export const permittedAccountIds = (consent: AccountConsent): string[] =>
  [
    consent.permittedDepositMainAccountId,
    ...consent.permittedDepositSubAccountIds,
    consent.permittedInvestmentCashAccountId,
  ].filter((id) => id !== undefined);

export function permitAccounts(bank: Bank, customerId: string, input: PermitAccountsInput): AccountConsent {
  const consent = bank.state.accountConsents.find(
    (held) => held.consentId === input.consentId && held.customerId === customerId,
  );
  if (!consent) throw forbidden('consent');
  assertOpen(bank, consent);

  function checked(accountId: string, kind: AccountKind) {
    const account = ownAccount(bank, customerId, accountId);
    if (account.kind !== kind || account.status === AccountStatus.Closed) throw forbidden('account');
    return accountId;
  }
  const { permittedDepositMainAccountId: mainId, permittedInvestmentCashAccountId: cashId } = input;
  const permitted = {
    permittedDepositMainAccountId: mainId ? checked(mainId, 'main') : undefined,
    permittedDepositSubAccountIds: [...new Set(input.permittedDepositSubAccountIds)].map((id) => checked(id, 'goal')),
    permittedInvestmentCashAccountId: cashId ? checked(cashId, 'investmentCash') : undefined,
  };
  if (permittedAccountIds({ ...consent, ...permitted }).length === 0) throw invalidInput('A consent needs an account.');

  const renewed = findRenewed(bank, customerId, consent);
  if (renewed) endConsent(bank, renewed, 'REVOKED');
  setStatus(bank, Object.assign(consent, permitted), 'AUTHORISED');
  return consent;
}

/** The client's token for its code, once. */
export function exchangeCode(bank: Bank, clientId: string, code: string): string | undefined {
  const consent = bank.state.accountConsents.find((held) => held.clientId === clientId && held.grant?.code === code);
  if (consent?.status !== 'AUTHORISED' || !consent.grant || hasPassed(bank, consent.grant.expiresAt)) return undefined;
  delete consent.grant;
  consent.accessToken = randomUUID();
  return consent.accessToken;
}
