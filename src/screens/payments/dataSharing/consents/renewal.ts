import { useState } from 'react';
import { DAY_IN_MS, RENEWAL_DAY_TO_EXPIRY } from '../constants';

/** Stays true after the consent has ended. */
export const isPendingRenewal = (expiryDate: string, now: number) =>
  now >= Date.parse(expiryDate) - RENEWAL_DAY_TO_EXPIRY * DAY_IN_MS;

/** As of the moment at which the screen opened. */
export function useRenewal(expiryDate: string | undefined) {
  const [now] = useState(Date.now);
  return {
    isPending: expiryDate !== undefined && isPendingRenewal(expiryDate, now),
    hasEnded: expiryDate !== undefined && now >= Date.parse(expiryDate),
  };
}
