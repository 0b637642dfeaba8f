/*
 * Builds the file name of a statement from the customer's name, the month and the kind of account.
 */
import type { Dayjs } from 'dayjs';
import { AccountType } from '#/core/graphql/schema.generated';

/**
 * Spaces become hyphens before the other characters go, or "Jane Ann" would end as "JaneAnn".
 */
const sanitizeName = (name: string) => name.replace(/\s+/g, '-').replace(/[^A-Za-z-]/g, '');

export function getStatementFilename(firstName: string, lastName: string, month: Dayjs, accountType?: AccountType) {
  const account = accountType === AccountType.Credit ? 'Kiv_Credit' : 'Kiv_Bank';
  return `${sanitizeName(firstName)}-${sanitizeName(lastName)}_${month.format('MMMYYYY')}_${account}_Statement`;
}
