import { removeNonAplhaNumericCharacters } from '#/components/strings/removeNonAplhaNumericCharacters';
export type HKIDSections = { letters: string; digits: string; check: string };
export type HKIDSection = keyof HKIDSections;

const MAX_LETTERS = 2;
const DIGIT_COUNT = 6;
const COMPLETE_NUMBER = /^[A-Z]{1,2}\d{6}[0-9A]$/;

export function isCharacterALetter(text: string): boolean {
  return /[A-Za-z]/.test(text);
}

function toPlainCharacters(text: string): string {
  return removeNonAplhaNumericCharacters(text).toUpperCase();
}

export function splitHKID(text: string): HKIDSections {
  const [, letters = '', digits = '', check = ''] =
    toPlainCharacters(text).match(/^([A-Z]{0,2})(\d{0,6})([0-9A]?)/) ?? [];
  return { letters, digits, check };
}

export function joinHKID({ letters, digits, check }: HKIDSections): string {
  return letters + digits + check;
}

export function isCompleteHKID(text: string): boolean {
  return COMPLETE_NUMBER.test(toPlainCharacters(text));
}

/** Complete, and with the check character that belongs to the rest. */
export function isValidHKID(text: string): boolean {
  if (!isCompleteHKID(text)) return false;
  // Letters count 10 to 35 and the blank before a single one 36; the weights fall from 9 to 1.
  const values = Array.from(toPlainCharacters(text).padStart(9), (character) =>
    character === ' ' ? 36 : Number.parseInt(character, 36),
  );
  return values.reduce((sum, value, index) => sum + value * (9 - index), 0) % 11 === 0;
}

/** "A123456(3)", the form that the bank takes too. What is no card number stays as it is. */
export function getFormattedHKIDDisplayValue(idNumber: string): string {
  if (!isCompleteHKID(idNumber)) return idNumber;
  const { letters, digits, check } = splitHKID(idNumber);
  return `${letters}${digits}(${check})`;
}

/** The sections after one of them was edited, and the one in which typing goes on. */
export function editHKID(
  current: HKIDSections,
  section: HKIDSection,
  edited: string,
): { sections: HKIDSections; next: HKIDSection } {
  const text = toPlainCharacters(edited);
  const pasted = [text.replace(current[section], ''), text].find(isCompleteHKID);
  if (pasted) return { sections: splitHKID(pasted), next: 'check' };

  if (section === 'check') {
    const check = text.length > 1 ? text.replace(current.check, '') : text;
    return { sections: /^[0-9A]?$/.test(check) ? { ...current, check } : current, next: 'check' };
  }

  const typedDigits = text.replace(/\D/g, '');
  if (section === 'letters') {
    const letters = Array.from(text).filter(isCharacterALetter).join('').slice(0, MAX_LETTERS);
    const digits = current.digits || typedDigits.slice(0, DIGIT_COUNT);
    const movesOn = typedDigits !== '' || letters.length === MAX_LETTERS;
    return { sections: { ...current, letters, digits }, next: movesOn ? 'digits' : 'letters' };
  }

  const [, digits, check] = text.match(/^(\d{6})([0-9A])$/) ?? [];
  if (digits && check && digits.startsWith(current.digits))
    return { sections: { ...current, digits, check }, next: 'check' };
  if (typedDigits.length > DIGIT_COUNT) return { sections: current, next: 'digits' };
  const movesOn = typedDigits.length === DIGIT_COUNT && !current.check;
  return { sections: { ...current, digits: typedDigits }, next: movesOn ? 'check' : 'digits' };
}
