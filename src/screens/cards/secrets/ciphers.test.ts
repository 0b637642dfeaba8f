import { constants, createCipheriv, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { decryptCardProcessorSecret, decryptCardProcessorSecretHex } from '#/domain/cards/secrets/secretCiphers';
import { encryptByPublicKey } from '#/domain/cards/secrets/sessionKeys';
import { buildPinBlock } from './encryptPin';

const FAILED = 'CARDPROCESSOR_SECRET_DECRYPTION_FAILED';
const KEY = Buffer.alloc(32, 7);
const IV = Buffer.alloc(16, 1);

it('builds a format 0 PIN block', () => {
  expect(buildPinBlock('1234', '43219876543210987')).toBe('0412ac89abcdef67');
});

it.each(['spki', 'pkcs1'] as const)('encrypts for a DER key in the form %s, with a fresh padding', (type) => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  const key = publicKey.export({ type, format: 'der' }).toString('hex');
  const encrypt = () => encryptByPublicKey(Uint8Array.of(0, 9), { key, format: 'ASN.1' });

  const block = [...privateDecrypt({ key: privateKey, padding: constants.RSA_NO_PADDING }, encrypt())];
  expect([...block.slice(0, 2), ...block.slice(-3)]).toEqual([0, 2, 0, 0, 9]);
  expect(block.slice(2, -3)).not.toContain(0);
  expect(encrypt()).not.toEqual(encrypt());
});

it('refuses a key that is not an RSA key', () => {
  const { publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
  const key = publicKey.export({ type: 'spki', format: 'pem' }).toString();
  expect(() => encryptByPublicKey(Uint8Array.of(1), { key, format: 'PEM' })).toThrow('WRONG_PUBLIC_KEY');
});

it('refuses secrets that are cut short or hold nothing', () => {
  const read = (text: string) => {
    const secret = createCipheriv('aes-256-cbc', KEY, IV).setAutoPadding(false).update(text.padEnd(16));
    return decryptCardProcessorSecretHex(secret.toString('hex'), KEY.toString('hex'), IV.toString('hex'));
  };
  expect(read('042')).toBe('042');
  expect(() => read('')).toThrow(FAILED);
  expect(() => decryptCardProcessorSecret('AAAA', Uint8Array.from(KEY), 'a'.repeat(16))).toThrow(FAILED);
});
