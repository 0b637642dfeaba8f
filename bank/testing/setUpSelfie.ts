import type { Bank } from '../frame/bank.ts';
import { recordEvent } from '../identity/history.ts';

/** Whatever the customer locks from now on doesn't open with an SMS code. */
export function setUpSelfie(bank: Bank, customerId: string): void {
  recordEvent(bank, {
    customerId,
    eventType: 'SELFIE_SETUP',
    status: 'SUCCESS',
    methods: ['SELFIE'],
    ipAddress: null,
  });
}
