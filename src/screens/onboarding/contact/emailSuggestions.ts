import type { InputSuggestionOption } from '#/components/plusMinusInput/InputSuggestions';

const PROVIDERS = ['gmail.com', 'yahoo.com.hk', 'hotmail.com', 'outlook.com', 'icloud.com', 'qq.com', '163.com'];
const MAX_SUGGESTIONS = 3;

/** One letter added, left out or replaced, or two neighbours swapped. */
function isOneSlipApart(typed: string, meant: string): boolean {
  let start = 0;
  while (start < typed.length && typed[start] === meant[start]) start += 1;
  const [a, b] = [typed.slice(start), meant.slice(start)];
  const swapped = a.charAt(1) + a.charAt(0) + a.slice(2);
  return a !== b && (a.slice(1) === b || a === b.slice(1) || a.slice(1) === b.slice(1) || swapped === b);
}

/** The address with a mistyped provider put right, or the empty text. */
export function suggestEmail(email: string): string {
  const [name, domain = ''] = email.split('@');
  const provider = PROVIDERS.find((known) => known.length > 7 && isOneSlipApart(domain.toLowerCase(), known));
  return name && provider ? `${name}@${provider}` : '';
}

/** The providers that could complete what follows the "@". */
export function suggestProviders(email: string): InputSuggestionOption[] {
  const [name, domain] = email.split('@');
  if (!name || domain === undefined || PROVIDERS.includes(domain)) return [];
  return PROVIDERS.filter((provider) => provider.startsWith(domain.toLowerCase()))
    .slice(0, MAX_SUGGESTIONS)
    .map((provider) => ({ label: `@${provider}`, value: `${name}@${provider}` }));
}
