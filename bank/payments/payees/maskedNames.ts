import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { membersOf, namedMembersOf, type SharedAccount } from '../../sharedAccounts/stakes.ts';

/** "Chan Mei Ling" becomes "CHAN M** L***", and a name that stands alone "S*****". */
export function maskName(name: string): string {
  const parts = name.toUpperCase().split(' ').filter(Boolean);
  const shown = parts.length > 1 ? 1 : 0;
  return parts.map((part, index) => (index < shown ? part : part.slice(0, 1).padEnd(part.length, '*'))).join(' ');
}

export const maskedNameOf = ({ firstName, lastName }: Customer) => maskName(`${lastName} ${firstName}`);

/** Any of them can take the money out, so it must not pass for the account of one alone: "CHAN A** / LEE C***** +1". */
export function maskedNamesOf({ state }: Bank, account: SharedAccount): string {
  const named = namedMembersOf(account);
  const others = membersOf(account).length - named.length;
  const names = named.flatMap((id) => state.customers[id] ?? []).map(maskedNameOf);
  return names.join(' / ') + (others > 0 ? ` +${others}` : '');
}
