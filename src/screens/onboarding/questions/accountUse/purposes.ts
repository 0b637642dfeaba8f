/*
 * Lists the purposes an account can have, with their icons, and finds those a saved answer
 * contains.
 */
import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';
import type { AccountPurposeInput } from '#/core/graphql/schema.generated';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export const PURPOSE_ICONS: Record<keyof AccountPurposeInput, KivIconName> = {
  savings: 'goals',
  transactions: 'shopping',
  payment: 'utilities',
  payroll: 'salary',
  investments: 'investments',
  loan: 'cashLoan',
  instalment: 'splitInstalments',
  sharedAccount: 'peerPeer',
  globalTransfer: 'currencies',
  travel: 'travel',
  family: 'people',
  housing: 'home',
  work: 'idCard',
  study: 'education',
  immigration: 'location',
  others: 'edit',
};

/**
 * Goes by truthiness, since others holds text and not a tick: savings true and others "Rent" give
 * both keys. A null answer gives an empty list.
 */
export const chosenPurposes = (purpose: AccountPurposeInput | null) =>
  safeGetObjectKeys(PURPOSE_ICONS).filter((key) => purpose?.[key]);
