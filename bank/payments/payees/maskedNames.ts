import type { Customer } from '../../customer/customer.ts';

/** "Chan Mei Ling" becomes "CHAN M** L***", and a name that stands alone "S*****". */
export function maskName(name: string): string {
  const parts = name.toUpperCase().split(' ').filter(Boolean);
  const shown = parts.length > 1 ? 1 : 0;
  return parts.map((part, index) => (index < shown ? part : part.slice(0, 1).padEnd(part.length, '*'))).join(' ');
}

export const maskedNameOf = ({ firstName, lastName }: Customer) => maskName(`${lastName} ${firstName}`);
