import { StakeholderStatus } from '#/core/graphql/schema.generated';
import type { StakeholderFragment } from '../sharedAccounts.generated';
import type { InviteeContact } from './invitees';

const lastNameFirst = ({ lastName, firstName }: { lastName?: string | null; firstName?: string | null }) =>
  `${lastName ?? ''} ${firstName ?? ''}`;

export function getSharedAccountStakeholdersName(stakeholder: StakeholderFragment | undefined): string {
  if (!stakeholder) return '';
  return stakeholder.isExternal ? (stakeholder.prospectName ?? '') : lastNameFirst(stakeholder);
}

const HAVE_BEEN_MEMBERS: readonly StakeholderStatus[] = [StakeholderStatus.Joined, StakeholderStatus.Left];

/** An outsider's name is what one member called them. The others entrust money to whoever has joined by their own. */
export const getMemberName = (stakeholder: StakeholderFragment): string =>
  getSharedAccountStakeholdersName(
    stakeholder.customerId && HAVE_BEEN_MEMBERS.includes(stakeholder.status)
      ? { ...stakeholder, isExternal: false }
      : stakeholder,
  );

export function formatSharedAccountContactName(contact: InviteeContact, prefersPhoneBook = true) {
  if (contact.customerId) return { isKiv: true, name: lastNameFirst(contact) };
  return { isKiv: false, name: (prefersPhoneBook ? contact.phoneBookName : contact.prospectName) ?? '' };
}
