/**
 * Checks what a practice request sends, field by field, before other code uses it. An Input is
 * built from a request's JSON body or its query, and its readers go through #read, which holds the
 * one rule for absent and ill-typed fields. Refusals here are thrown as BadInput, so a caller can
 * tell them from other errors by class.
 */
export class BadInput extends Error {}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isText = (value: unknown): value is string => typeof value === 'string';

/** The fields of a practice request. Each reader checks its field, and gives nothing if it is absent. */
export class Input {
  readonly #fields: Record<string, unknown>;

  constructor(fields: unknown) {
    if (!isRecord(fields)) throw new BadInput('Send a JSON object.');
    this.#fields = fields;
  }

  static async read(request: Request): Promise<Input> {
    // A body that is not JSON becomes null, which the constructor then refuses as it would a list.
    if (request.method === 'POST') return new Input(await request.json().catch(() => null));
    // Query values are texts, so number and flag refuse them: ?n=5 gives "5".
    return new Input(Object.fromEntries(new URL(request.url).searchParams));
  }

  #read<T>(name: string, expected: string, isValid: (value: unknown) => value is T): T | undefined {
    const value = this.#fields[name];
    // Only undefined counts as absent. A null goes to the check, and passes only in a oneOf whose
    // choices hold null.
    if (value === undefined || isValid(value)) return value;
    throw new BadInput(`"${name}" must be ${expected}.`);
  }

  text(name: string) {
    return this.#read(name, 'a text', isText);
  }

  requiredText(name: string): string {
    const text = this.text(name);
    // An empty text counts as missing too.
    if (!text) throw new BadInput(`"${name}" is missing.`);
    return text;
  }

  texts(name: string) {
    return this.#read(
      name,
      'a list of texts',
      (value): value is string[] => Array.isArray(value) && value.every(isText),
    );
  }

  flag(name: string) {
    return this.#read(name, 'true or false', (value) => typeof value === 'boolean');
  }

  number(name: string, min: number, max: number) {
    const isInRange = (value: unknown): value is number => typeof value === 'number' && value >= min && value <= max;
    return this.#read(name, `a number from ${min} to ${max}`, isInRange);
  }

  oneOf<T>(name: string, choices: readonly T[]) {
    const isChoice = (value: unknown): value is T => choices.some((choice) => choice === value);
    return this.#read(name, `one of ${choices.map(String).join(', ')}`, isChoice);
  }

  record(name: string) {
    return this.#read(name, 'an object', isRecord);
  }
}
