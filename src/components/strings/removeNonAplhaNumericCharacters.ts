import { toPlainText } from '#/platform/keyboard/plainText';

export function removeNonAplhaNumericCharacters(text: string): string {
  return toPlainText(text).replace(/[^A-Za-z0-9]/g, '');
}
