import { getRandomValues, randomUUID } from 'expo-crypto';

export function randomBytes(count: number): Uint8Array {
  return getRandomValues(new Uint8Array(count));
}

/** A version 4 UUID. */
export function uuid(): string {
  return randomUUID();
}
