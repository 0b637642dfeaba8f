const CNID_CHECK_CHARACTERS = '10X98765432';

/** Seventeen digits and the check character that they give. */
export function isAcceptableCnid(text: string): boolean {
  if (!/^\d{17}[\dX]$/i.test(text)) return false;
  const remainder = [...text.slice(0, 17)].reduce((sum, digit) => ((sum + Number(digit)) * 2) % 11, 0);
  return CNID_CHECK_CHARACTERS[remainder] === text.slice(17).toUpperCase();
}

/**
 * Licences differ by country, so only the outline is checked: 6 to 12 letters and digits, at least five of them digits
 * in a row.
 */
export const isAcceptableDriverLicence = (text: string): boolean => /^(?=.*\d{5})[A-Z\d]{6,12}$/i.test(text);
