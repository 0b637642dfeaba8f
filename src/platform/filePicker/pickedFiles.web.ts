import { bytesToHex } from '@noble/hashes/utils.js';
import { md5 } from '../crypto/md5';
import type { PickedFiles } from './types';

const read = async (uri: string) => (await fetch(uri)).blob();

/** A browser opens its chooser only within seconds of a press, and may not say that it did not, or was closed. */
export const HAS_SYSTEM_PICKERS = false;

export const pickedFiles: PickedFiles = {
  sizeOf: async (uri) => (await read(uri)).size,
  md5Of: async (uri) => bytesToHex(md5(new Uint8Array(await (await read(uri)).arrayBuffer()))),
  appendToForm: async (form, field, { uri, name, type }) =>
    form.append(field, new Blob([await read(uri)], { type }), name),
  remove: async (uri) => URL.revokeObjectURL(uri),
};
