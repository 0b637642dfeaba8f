export function removeNonAplhaNumericCharacters(text: string): string {
  return text.normalize('NFKC').replace(/[^A-Za-z0-9]/g, '');
}
