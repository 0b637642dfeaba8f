export type Fields = Readonly<Record<string, unknown>>;

export const asFields = (value: unknown): Fields => (typeof value === 'object' && value !== null ? { ...value } : {});

export const asText = (value: unknown): string => (typeof value === 'string' ? value : '');

/** Nothing that a client sent is trusted to be JSON. */
export function parseFields(text: unknown): Fields {
  try {
    return asFields(JSON.parse(asText(text)));
  } catch {
    return {};
  }
}
