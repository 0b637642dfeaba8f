import { isRecord } from '#/core/errors/isRecord';

export type JsonRecord = Readonly<Record<string, unknown>>;

export const asRecord = (value: unknown): JsonRecord => (isRecord(value) ? value : {});

/** The empty text counts as absent. */
export const asText = (value: unknown): string | undefined => (typeof value === 'string' && value ? value : undefined);

/** Takes a number or its digits. 0 counts as absent. */
export const asInteger = (value: unknown): number | undefined => Number.parseInt(String(value), 10) || undefined;

export function parseRecord(text: string): JsonRecord | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
