import { Decimal } from 'decimal.js';
import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { CnpNotificationPreferenceInput, CnpNotificationScope } from '../../frame/schema.generated.ts';

interface Preference {
  authenticated: CnpNotificationScope;
  notAuthenticated: CnpNotificationScope;
  threshold?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** By customer. */
    cnpNotifications: Record<string, Preference>;
  }
}

const MAX_THRESHOLD = 5000;

export const cnpPreferenceOf = (bank: Bank, customerId: string): Preference =>
  bank.state.cnpNotifications[customerId] ?? { authenticated: 'ALL', notAuthenticated: 'ALL' };

/** Up to which amount nobody hears of a payment. */
const silentUpTo = (scope: CnpNotificationScope, { threshold }: Preference) =>
  new Decimal(scope === 'ALL' ? 0 : (threshold ?? 0));

/** Says whether the customer will hear of fewer payments than before. */
export function setCnpPreference(bank: Bank, customerId: string, input: CnpNotificationPreferenceInput): boolean {
  const { authenticated, notAuthenticated, thresholdAmount } = input;
  const amount = thresholdAmount ?? cnpPreferenceOf(bank, customerId).threshold;
  const threshold = amount === undefined ? undefined : new Decimal(amount);
  const isSound = threshold
    ? threshold.gt(0) && threshold.lte(MAX_THRESHOLD)
    : authenticated === 'ALL' && notAuthenticated === 'ALL';
  if (!isSound) throw invalidInput('The threshold is missing or out of range.');
  const before = cnpPreferenceOf(bank, customerId);
  const after = { authenticated, notAuthenticated, threshold: threshold?.toFixed() };
  bank.state.cnpNotifications[customerId] = after;
  return (['authenticated', 'notAuthenticated'] as const).some((kind) =>
    silentUpTo(after[kind], after).gt(silentUpTo(before[kind], before)),
  );
}

export function wantsCnpNotification(
  bank: Bank,
  customerId: string,
  { amount, isAuthenticated }: { amount: string; isAuthenticated?: boolean },
): boolean {
  const { authenticated, notAuthenticated, threshold = 0 } = cnpPreferenceOf(bank, customerId);
  return (isAuthenticated ? authenticated : notAuthenticated) === 'ALL' || new Decimal(amount).gt(threshold);
}
