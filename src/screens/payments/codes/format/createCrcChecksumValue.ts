export const CRC_CHECKSUM_OBJECT_ID = '63';
export const CRC_CHECKSUM_LENGTH = '04';

const POLYNOMIAL = 0x1021;

/** CRC-16/CCITT-FALSE over the UTF-8 bytes of the payload and of the checksum object's id and length. */
export function createCrcChecksumValue(payload: string): string {
  let crc = 0xffff;
  for (const byte of new TextEncoder().encode(payload + CRC_CHECKSUM_OBJECT_ID + CRC_CHECKSUM_LENGTH)) {
    crc ^= byte << 8;
    for (let bit = 0; bit < 8; bit++) crc = (crc & 0x8000 ? (crc << 1) ^ POLYNOMIAL : crc << 1) & 0xffff;
  }
  return crc.toString(16).toUpperCase().padStart(4, '0');
}
