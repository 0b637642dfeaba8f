import type { StakeholderFragment } from '../sharedAccounts.generated';
import type { InviteeContact } from './invitees';

const lastNameFirst = ({ lastName, firstName }: { lastName?: string | null; firstName?: string | null }) =>
  `${lastName ?? ''} ${firstName ?? ''}`;

export function getSharedAccountStakeholdersName(stakeholder: StakeholderFragment | undefined): string {
  if (!stakeholder) return '';
  return stakeholder.isExternal ? (stakeholder.prospectName ?? '') : lastNameFirst(stakeholder);
}

export function formatSharedAccountContactName(contact: InviteeContact, prefersPhoneBook = true) {
  if (contact.customerId) return { isKiv: true, name: lastNameFirst(contact) };
  return { isKiv: false, name: (prefersPhoneBook ? contact.phoneBookName : contact.prospectName) ?? '' };
}
