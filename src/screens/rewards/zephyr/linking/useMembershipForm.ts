import { useState } from 'react';
import { toPlainText } from '#/platform/keyboard/plainText';

export type MembershipForm = { membershipNumber: string; familyName: string; givenName: string };
type Field = keyof MembershipForm;

const ENGLISH_NAME = /^[A-Za-z][A-Za-z .,'’-]*$/;

const CHECKS: Record<Field, (value: string) => boolean> = {
  membershipNumber: (value) => /^\d{10}$/.test(value),
  familyName: (value) => ENGLISH_NAME.test(value),
  givenName: (value) => value === '' || ENGLISH_NAME.test(value),
};
const FIELDS = ['membershipNumber', 'familyName', 'givenName'] as const;

const clean = ({ membershipNumber, familyName, givenName }: MembershipForm): MembershipForm => ({
  membershipNumber: toPlainText(membershipNumber).replace(/\s/g, ''),
  familyName: familyName.trim(),
  givenName: givenName.trim(),
});

export const isSameMembership = (one: MembershipForm, other: MembershipForm) =>
  FIELDS.every((field) => one[field] === other[field]);

/** The entries, and which of them were wrong when last checked. */
export function useMembershipForm(initial: MembershipForm) {
  const [entries, setEntries] = useState(initial);
  const [wrong, setWrong] = useState<readonly Field[]>([]);

  /** Marks all wrong fields at once, and gives the entries only if there are none. */
  function check(): MembershipForm | undefined {
    const form = clean(entries);
    const found = FIELDS.filter((field) => !CHECKS[field](form[field]));
    setWrong(found);
    return found.length === 0 ? form : undefined;
  }

  function change(field: Field, value: string) {
    setEntries((earlier) => ({ ...earlier, [field]: value }));
    setWrong((earlier) => earlier.filter((name) => name !== field));
  }

  return { entries, wrong, check, change };
}
