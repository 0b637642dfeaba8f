/** Keeps the first characters and all white space; everything else becomes "*". */
export function maskString(text: string, visibleCount: number): string {
  // By code point: some Hong Kong names have characters that take two UTF-16 units.
  return Array.from(text, (character, index) => (index < visibleCount || /\s/.test(character) ? character : '*')).join(
    '',
  );
}

export function maskName(lastName: string, givenNames: string): string {
  const maskedNames = givenNames.split(' ').map((name) => maskString(name, 1));
  return `${lastName} ${maskedNames.join(' ')}`.trim();
}

export function maskPhoneNumber({ countryCode, number }: { countryCode: string; number: string }) {
  return { countryCode, number: maskString(number, 4) };
}

export function maskHkid(hkid: string): string {
  return hkid.replace(/\d.*/s, (fromFirstDigit) => maskString(fromFirstDigit, 3));
}

export function maskEmail(email: string): string {
  // Without an "@" the position is -1, which keeps the last character.
  const at = email.indexOf('@');
  return maskString(email.slice(0, at), 1) + email.slice(at);
}
