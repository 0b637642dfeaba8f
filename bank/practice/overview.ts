/*
 * Collects the bank's state into plain objects for the practice page and its client. buildOverview
 * gathers what concerns the whole bank along with a summary of each customer, while listBalances
 * and readPasscode answer for a single one. The answers are put together afresh at each call. The
 * exported types are inferred from what the functions return, so a field added or renamed here
 * changes the client's types too.
 */
import { type GraphQLSchema, isEnumType } from 'graphql';
import {
  type Account,
  accountsOf,
  findMainAccount,
  milesAccountId,
  savingsOf,
  totalInHkd,
} from '../accounts/accounts.ts';
import { balanceOf } from '../activities/ledger.ts';
import { customerFlags, globalFlags } from '../base/flags.ts';
// The app's tests reach this file through the client's types, and need these domains' state declared.
import type {} from '../content/domain.ts';
import { LANDING_THEMES } from '../content/release.ts';
import { CAST, CAST_PASSCODE, isCastName } from '../customer/cast.ts';
import { type Customer, formatPhoneNumber, nameForStaff } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { FAULT_KINDS } from '../frame/faults.ts';
import type { Currency } from '../fx/rates.ts';
import { credentialsOf, isPasscodeOf } from '../identity/credentials.ts';
import type {} from '../identity/state.ts';
import { totalAssetsOf } from '../investments/portfolio/totalAssets.ts';
import { describeChatDesk } from '../service/chat/chatDesk.ts';
import { describeDesk } from '../service/desk.ts';
import { holdingsOf } from '../trading/holdings/holdings.ts';

/**
 * The first name falls back to nameForStaff when it is empty as well as when it is null, because
 * the page builds labels such as "Become Ada" from it. A customer outside the cast gets an empty
 * story, and one without a phone number keeps that empty value unformatted.
 */
export function summariseCustomer(bank: Bank, customer: Customer) {
  const { id, shortName, phoneNumber } = customer;
  return {
    id,
    shortName,
    firstName: customer.firstName || nameForStaff(customer),
    name: nameForStaff(customer),
    chineseName: customer.chineseName,
    story: isCastName(shortName) ? CAST[shortName].story : '',
    status: customer.extendedStatus,
    idCardNumber: customer.idCardNumber,
    phoneNumber: phoneNumber && formatPhoneNumber(phoneNumber),
    email: customer.email,
    locale: customer.preferences.locale,
    flags: customerFlags(bank, id),
    /** How many apps are listening for this customer's events. */
    subscriptions: bank.events.listenerCount(id),
  };
}

/** What the practice page can tell: the passcode of the cast, unless the customer has chosen another. */
export const readPasscode = (bank: Bank, { id }: Customer) =>
  isPasscodeOf(credentialsOf(bank, id), CAST_PASSCODE) ? CAST_PASSCODE : null;

/** Straight from the ledger, as decimal texts with two places. */
export function listBalances(bank: Bank, customer: Customer) {
  // An account in HKD and USD becomes an object such as { HKD: '1200.00', USD: '35.50' }. A
  // currency that the account does not list has no entry, hence the Partial.
  const balancesOf = ({ id, currencies }: Account): Partial<Record<Currency, string>> =>
    Object.fromEntries(currencies.map((code) => [code, balanceOf(bank, id, code).toFixed(2)]));
  // A customer may have no main account. The answer then holds an empty object in its place, so a
  // currency can be looked up without a check for null.
  const main = findMainAccount(bank, customer.id);
  return {
    main: main ? balancesOf(main) : {},
    accounts: accountsOf(bank, customer.id).map((account) => ({
      id: account.id,
      kind: account.kind,
      status: account.status,
      balances: balancesOf(account),
    })),
    totalInHkd: totalInHkd(bank, savingsOf(bank, customer.id)).toFixed(2),
    assetsInHkd: totalAssetsOf(bank, customer.id).toFixed(2),
    miles: balanceOf(bank, milesAccountId(customer.id), 'ZEPHYR').toNumber(),
    /** Units of each stock, fund on an exchange and virtual asset. */
    holdings: Object.fromEntries(holdingsOf(bank, customer.id).map(({ ric, quantity }) => [ric, quantity.toFixed()])),
  };
}

/**
 * Takes the names from the schema's Event enum, so the page's choices follow the schema. Without
 * such an enum the list is empty.
 */
export function eventNames(schema: GraphQLSchema): string[] {
  const events = schema.getType('Event');
  return isEnumType(events) ? events.getValues().map(({ name }) => name) : [];
}

/**
 * Domains without scenarios add nothing; the rest follow one another in the order of the domains.
 */
export const listScenarios = (bank: Bank) => bank.domains.flatMap((domain) => domain.scenarios ?? []);

/** Everything that the practice page shows. */
export function buildOverview(bank: Bank, schema: GraphQLSchema) {
  const { customers, inbox, release } = bank.state;
  return {
    now: bank.clock.now().toISOString(),
    customers: Object.values(customers).map((customer) => summariseCustomer(bank, customer)),
    scenarios: listScenarios(bank).map(({ name, group, description }) => ({ name, group, description })),
    globalFlags: globalFlags(bank),
    chatDesk: describeChatDesk(bank),
    inbox,
    desk: describeDesk(bank),
    faults: bank.faults.list(),
    faultKinds: FAULT_KINDS,
    events: bank.events.history(),
    eventNames: eventNames(schema),
    release,
    landingThemes: LANDING_THEMES,
  };
}

export type Overview = ReturnType<typeof buildOverview>;
export type CustomerSummary = ReturnType<typeof summariseCustomer>;
export type Balances = ReturnType<typeof listBalances>;
