import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { SecurePinInput } from '#/core/graphql/schema.generated';
import { encryptSensitiveData } from '#/domain/cards/secrets/secretCiphers';
import { CardProcessorPublicKeyPinDocument } from '#/domain/cards/secrets/secrets.generated';
import { encryptByPublicKey } from '#/domain/cards/secrets/sessionKeys';
import { toBase64, utf8ToBytes } from '#/platform/crypto/encoding';

/** ISO 9564 format 0: the PIN, mixed with the twelve digits before the card's check digit. */
export function buildPinBlock(pin: string, pan: string): string {
  const pinField = hexToBytes(`0${pin.length.toString(16)}${pin}`.padEnd(16, 'f'));
  const panField = hexToBytes(pan.slice(-13, -1).padStart(16, '0'));
  return bytesToHex(pinField.map((byte, index) => byte ^ (panField[index] ?? 0)));
}

export async function encryptPinV2(cardId: string, pin: string, pan: string): Promise<string> {
  const block = buildPinBlock(pin, pan);
  const { data } = await apolloClient.query({
    query: CardProcessorPublicKeyPinDocument,
    variables: { cardId },
    fetchPolicy: 'network-only',
  });
  return toBase64(
    encryptByPublicKey(hexToBytes(block), { key: data?.cardProcessorPublicKeyPin ?? '', format: 'ASN.1' }),
  );
}

export async function encryptPin(pin: string): Promise<SecurePinInput> {
  const { encryptedData, encryptedPassword, iv } = await encryptSensitiveData(utf8ToBytes(pin));
  return { encryptedPin: encryptedData, encryptedPassword, iv };
}
