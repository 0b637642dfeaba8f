import { sha256 as sha256OfBytes } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from './encoding';

export const bytesOf = (data: Uint8Array | string) => (typeof data === 'string' ? utf8ToBytes(data) : data);

export const sha256 = (data: Uint8Array | string): Uint8Array => sha256OfBytes(bytesOf(data));
