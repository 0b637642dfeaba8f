/*
 * Runs identity checks, from the request for one to the use of its result. openCheck adds a record
 * to bank.state.identityChecks, startScan gives it a document type and a token, scannerRoute finds
 * it by that token and stores the sample, and confirmCheck has judge turn the sample into a
 * result. A pass can fill in the customer's details and completes an open retry; submitRetake then
 * uses a passed check to settle a retake.
 */
import { randomUUID } from 'node:crypto';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import { forbidden, invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, HttpRoute } from '../frame/domain.ts';
import type { IdvDocumentType } from '../frame/schema.generated.ts';
import { addMonths, later, MINUTE } from '../frame/time.ts';
import { parseFields } from '../identity/json.ts';
import { completeIdvRetry, pendingRetryOf } from './decisions.ts';
import { isSample, readSample, type Sample } from './sampleDocuments.ts';

interface IdentityCheck {
  readonly id: string;
  readonly customerId: string;
  readonly createdAt: string;
  documentType?: IdvDocumentType;
  /** Lets the scanner hand in its pictures. */
  token?: string;
  sample?: Sample;
  hasChip?: boolean;
  /**
   * Empty until confirmCheck has run. Once set, it closes the check to startScan and to the
   * scanner.
   */
  result?: 'PASSED' | 'NOT_APPLICABLE';
  /** A check vouches for one retake. */
  isSpent?: boolean;
}

declare module '../frame/domain.ts' {
  interface BankState {
    identityChecks: IdentityCheck[];
  }
}

const SCANNER_PATH = '/identity-check';
/** The app's developer menu scans without a check. Nothing waits for the result, so nothing is kept. */
const TEST_REFERENCE = 'dev-app-test-';
/**
 * Counted from the opening of the check, not from the issue of the token: a check opened at 10:00
 * takes pictures until 10:30, even if the scan was started at 10:20.
 */
const TOKEN_LIFETIME = 30 * MINUTE;
const ADULT_AGE = 18;

const pendingRetakeOf = (customer: Customer) =>
  customer.personalDetailsConfirmations.find(({ source, confirmedAt }) => source === 'RETAKE' && !confirmedAt);

export const hasPassedCheck = (bank: Bank, customer: Customer, document: IdvDocumentType) =>
  bank.state.identityChecks.some(
    ({ customerId, documentType, result }) =>
      customerId === customer.id && documentType === document && result === 'PASSED',
  );

export function openCheck(context: Context, customerId: string): IdentityCheck {
  const { bank } = context;
  const customer = currentCustomer(context);
  // A check is due before submission, while new photos are awaited, or while a retake is
  // unconfirmed.
  const isDue = customer.extendedStatus === 'CREATED' || pendingRetryOf(bank, customer) || pendingRetakeOf(customer);
  if (customerId !== customer.id || !isDue) throw forbidden('identity check');
  const check = { id: randomUUID(), customerId, createdAt: bank.clock.now().toISOString() };
  bank.state.identityChecks.push(check);
  return check;
}

export function ownCheck(context: Context, id: string): IdentityCheck {
  const check = context.bank.state.identityChecks.find((candidate) => candidate.id === id);
  // An unknown id leaves check undefined, which equals no customer's id, so it is refused just
  // like somebody else's check.
  if (check?.customerId !== currentCustomer(context).id) throw forbidden('identity check');
  return check;
}

/** What the scanner needs to hand in a document for this check. */
export function startScan(context: Context, check: IdentityCheck, documentType: IdvDocumentType) {
  const isMainland = currentCustomer(context).idType === 'CNID';
  // A CNID holder is refused for HKID (true === true), any other customer for a document that is
  // not HKID (false === false).
  if (check.result || isMainland === (documentType === 'HKID')) throw invalidInput('This document is not asked for.');
  const sdkToken = randomUUID();
  // Starting again replaces the token, and the former one no longer finds the check.
  Object.assign(check, { documentType, token: sdkToken });
  return { identityVerificationId: check.id, sdkToken, dataCenter: context.origin + SCANNER_PATH };
}

/** Stands in for the service to which the scanners send their pictures. */
export const scannerRoute: HttpRoute = {
  method: 'POST',
  path: SCANNER_PATH,
  async handle(request, bank) {
    const { sdkToken, sample, documentDigest, selfieDigest, chip } = parseFields(await request.text());
    if (String(sdkToken).startsWith(TEST_REFERENCE)) return Response.json({});
    // Without the first test, a request that lacks sdkToken would match a check whose scan has not
    // started, as both are undefined.
    const check = bank.state.identityChecks.find(({ token }) => token && token === sdkToken);
    if (!check || check.result || later(check.createdAt, TOKEN_LIFETIME) < bank.clock.now().toISOString()) {
      return new Response('The session is over.', { status: 401 });
    }
    // A chip counts once the pictures are in; before that the request has to bring them itself. An
    // EEP needs no selfie.
    if (chip && check.sample) {
      check.hasChip = true;
    } else if (isSample(sample) && documentDigest && (selfieDigest || check.documentType === 'EEP')) {
      check.sample = sample;
    } else {
      return new Response('The document cannot be read.', { status: 422 });
    }
    return Response.json({ documentType: check.documentType });
  },
};

function judge(bank: Bank, customer: Customer, { documentType }: IdentityCheck, sample: Sample) {
  const card = readSample(bank, sample, customer);
  // Born on 10 May 2008, somebody passes from 10 May 2026 on, the birthday included. A minor's
  // card leaves the customer unchanged and an open retry pending.
  if (addMonths(card.dateOfBirth, 12 * ADULT_AGE) > bank.clock.today()) return 'NOT_APPLICABLE';
  // A later check only shows that the holder is who they were.
  if (customer.extendedStatus === 'CREATED' && documentType !== 'EEP') {
    // Read before the assignment overwrites the number, since the old one identifies the tax
    // record to change.
    const { idCardNumber, taxInfo } = customer;
    Object.assign(customer, card);
    // A card's number is also its holder's tax number. Another card, read on a new phone, brings another.
    customer.taxInfo = taxInfo.map((record) =>
      record.taxId === idCardNumber ? { ...record, taxId: customer.idCardNumber } : record,
    );
  }
  completeIdvRetry(bank, customer);
  return 'PASSED';
}

export function confirmCheck(context: Context, id: string) {
  const check = ownCheck(context, id);
  if (!check.sample) throw invalidInput('No document has been scanned.');
  // Judges once: a repeated confirmation returns the stored result and does not touch the customer
  // again.
  check.result ??= judge(context.bank, currentCustomer(context), check, check.sample);
  return { identityVerificationId: id, result: check.result };
}

export function submitRetake(context: Context, confirmationId: string, checkId: string) {
  const customer = currentCustomer(context);
  const check = ownCheck(context, checkId);
  const retake = customer.personalDetailsConfirmations.find(({ id }) => id === confirmationId);
  if (retake?.source !== 'RETAKE') throw forbidden('confirmation');
  // A repeated request succeeds without spending another check.
  if (retake.confirmedAt) return customer;

  // The check that served the application predates onboardedAt, so it cannot serve a retake as
  // well.
  const isFresh = check.createdAt > (customer.onboardedAt ?? '') && !check.isSpent;
  if (check.result !== 'PASSED' || check.documentType === 'EEP' || !isFresh) {
    throw invalidInput('A retake needs a new identity check.');
  }
  check.isSpent = true;
  retake.confirmedAt = context.bank.clock.now().toISOString();
  return customer;
}
