import { findCustomerByIdNumber, findCustomerByName } from '../customer/customer.ts';
import { isClosed } from '../customer/mayMoveMoney.ts';
import type { Bank } from '../frame/bank.ts';
import { credentialsOf, findDeviceOwner } from './credentials.ts';
import type { Journey, Purpose } from './journeys.ts';
import { badRequest, Refusal, RefusalCode } from './Refusal.ts';
import { findLive } from './records.ts';
import { loginOfIdToken, type Proof } from './tokens.ts';

/** What the app says about itself and its customer. */
export interface Claimant {
  readonly customerId?: string | null;
  readonly deviceId?: string | null;
  readonly ipAddress?: string | null;
  readonly idNumber?: string | null;
  readonly idToken?: string | null;
  readonly stepUpRequestId?: string | null;
}

type Identity = Pick<Journey, 'customerId' | 'deviceId' | 'stepUp'>;

export const notBound = () => new Refusal(RefusalCode.authenticatorBlocked, 'This phone is not bound to the customer.');

export const findCustomer = (bank: Bank, id: unknown) =>
  Object.values(bank.state.customers).find((customer) => customer.id === id && customer.extendedStatus !== 'CLOSED');

function identifyByLogin(bank: Bank, { customerId, idToken, stepUpRequestId }: Claimant): Identity {
  const login = loginOfIdToken(bank, idToken ?? '');
  const { level, deviceId = null } = login?.proof ?? {};
  if (!login || !customerId || level !== 'acr1' || login.proof.customerId !== customerId) {
    throw new Refusal(RefusalCode.stepUpExpired, 'A step-up needs the customer’s login.');
  }
  // Without a request the factors can still be listed, but the tokens will open nothing.
  const found = findLive(bank, bank.state.identity.stepUpRequests, stepUpRequestId);
  const request = found?.customerId === customerId ? found : undefined;
  return { customerId, deviceId, stepUp: { loginId: login.id, request } };
}

/** An applicant enrols their first phone by their id, and a customer binds another by their identity number. */
function identifyOnNewPhone(bank: Bank, isEnrolment: boolean, { customerId, deviceId, idNumber }: Claimant): Identity {
  if (!deviceId) throw badRequest('The device id is missing.');
  const customer = findCustomer(bank, isEnrolment ? customerId : findCustomerByIdNumber(bank, idNumber || '-')?.id);
  const isNewcomer = customer?.extendedStatus === 'CREATED' && !credentialsOf(bank, customer.id).device;
  if (!customer || (isEnrolment && !isNewcomer)) throw new Refusal(RefusalCode.noFactor, 'No factor is available.');
  return { customerId: customer.id, deviceId };
}

function identifyByPhone(bank: Bank, { customerId, deviceId }: Claimant): Identity {
  const owner = findDeviceOwner(bank, deviceId || null);
  // Only the phone that was theirs hears that somebody has left.
  if (owner && isClosed(bank, owner)) throw new Refusal(RefusalCode.accountClosed, 'The account is closed.');
  const customer = findCustomer(bank, customerId || owner);
  const { device, formerPhone } = customer ? credentialsOf(bank, customer.id) : {};
  if (!customer || !device || (deviceId && deviceId !== device.id)) {
    // It may have been off when it was told. A phone that was never the customer's learns nothing.
    const isFormer = deviceId && deviceId === formerPhone?.id;
    throw isFormer ? new Refusal(formerPhone.unbindReason, 'The phone was unbound.') : notBound();
  }
  return { customerId: customer.id, deviceId: device.id };
}

/** Whose journey it is. Refuses whoever may not begin one. */
export function identify(bank: Bank, purpose: Purpose, claimant: Claimant): Identity {
  if (purpose === 'stepUp') return identifyByLogin(bank, claimant);
  if (purpose === 'rebinding' || purpose === 'enrolment')
    return identifyOnNewPhone(bank, purpose === 'enrolment', claimant);
  return identifyByPhone(bank, claimant);
}

/** A phone before anybody has applied or logged in on it. */
export function preregister(riskSessionId: unknown): Proof {
  if (!riskSessionId) throw badRequest('The device has not been profiled.');
  return { customerId: null, level: 'preAcr0' };
}

/** Only the local bank has this door: a customer's short name or id is enough. */
export function logInAsDeveloper(bank: Bank, name: string, deviceId: string | null): Proof {
  const customer = findCustomerByName(bank, name.trim().toLowerCase()) ?? findCustomer(bank, name);
  if (!customer) throw new Refusal(RefusalCode.noFactor, 'Nobody has this name.');
  return {
    customerId: customer.id,
    level: 'acr1',
    deviceId: findDeviceOwner(bank, deviceId) === customer.id ? deviceId : null,
  };
}
