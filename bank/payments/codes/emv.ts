/** The objects of a payment code by id; a list is a template. */
export type CodeObjects = readonly (readonly [id: string, value: string | CodeObjects])[];

/** CRC-16/CCITT-FALSE of the UTF-8 bytes. */
function checksumOf(text: string): string {
  let crc = 0xffff;
  for (const byte of Buffer.from(text)) {
    for (let bit = 7; bit >= 0; bit--) {
      const isFedBack = ((crc >> 15) ^ (byte >> bit)) & 1;
      crc = ((crc << 1) & 0xffff) ^ (isFedBack ? 0x1021 : 0);
    }
  }
  return crc.toString(16).toUpperCase().padStart(4, '0');
}

const encode = (objects: CodeObjects): string =>
  objects
    .map(([id, value]) => {
      const text = typeof value === 'string' ? value : encode(value);
      return `${id}${String(text.length).padStart(2, '0')}${text}`;
    })
    .join('');

export function writeCode(objects: CodeObjects): string {
  const signed = `${encode(objects)}6304`;
  return signed + checksumOf(signed);
}

export const hasRightChecksum = (code: string): boolean =>
  code.slice(-8, -4) === '6304' && code.slice(-4).toUpperCase() === checksumOf(code.slice(0, -4));

/** One level. Null for a text that is not a sequence of objects. */
export function readObjects(text: string): Partial<Record<string, string>> | null {
  const objects: Record<string, string> = {};
  for (let rest = text; rest; ) {
    const end = 4 + Number(rest.slice(2, 4));
    if (!/^\d{4}/.test(rest) || end > rest.length) return null;
    objects[rest.slice(0, 2)] = rest.slice(4, end);
    rest = rest.slice(end);
  }
  return objects;
}
