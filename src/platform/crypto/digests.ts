import { md5 as md5OfBytes } from '@noble/hashes/legacy.js';
import { sha256 as sha256OfBytes } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from './encoding';

const bytesOf = (data: Uint8Array | string) => (typeof data === 'string' ? utf8ToBytes(data) : data);

export const sha256 = (data: Uint8Array | string): Uint8Array => sha256OfBytes(bytesOf(data));

/** Only as the checksum that uploads ask for. */
export const md5 = (data: Uint8Array | string): Uint8Array => md5OfBytes(bytesOf(data));
