import { labelled } from '../../base/reference/addresses.ts';
import type { Policy } from '../policies.ts';
import type { InsuredAddress } from '../productDetails.ts';

export const addressLineOf = ({ flat, floor, address, district, region }: InsuredAddress): string =>
  [labelled('Flat', flat), floor && `${floor}/F`, address, district, region].filter(Boolean).join(', ');

const NEVER_ISSUED: readonly Policy['status'][] = ['PENDING_APPROVAL', 'REJECTED', 'FAILED'];

export const wasIssued = ({ status }: Policy) => !NEVER_ISSUED.includes(status);
