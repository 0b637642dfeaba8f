import { md5 as md5OfBytes } from '@noble/hashes/legacy.js';
import { bytesOf } from './digests';

/** Only as the checksum that uploads ask for. */
export const md5 = (data: Uint8Array | string): Uint8Array => md5OfBytes(bytesOf(data));
