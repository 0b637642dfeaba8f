const MASK = '[hidden]';
const MAX_DEPTH = 6;

const SECRET_FIELD =
  /token(id)?$|passcode$|password$|^pin$|otp(code)?$|secret$|verifier$|cookies?$|^authorization$|^authId$|hkid$|id(card)?number$|oauthdata$|holder$/i;

/** What an error holds of an answer that came only in part, such as balances. */
const ANSWER_FIELDS = ['data', 'bodyText'];

const SECRET_TEXTS = [
  /eyJ[\w-]+\.[\w-]+\.[\w-]*/g, // a signed token
  /\b[A-Z]{1,2}\d{6}(?:\([\dA]\)|[\dA]\b)/g, // a Hong Kong identity number
  /\b\d{17}[\dX]\b/g, // a mainland identity number
  /(?<=[?&#](?:code|code_verifier|[a-z_]*token)=)[^&\s]+/g, // a secret in an address
];

export const redactText = (text: string): string =>
  SECRET_TEXTS.reduce((result, secret) => result.replace(secret, MASK), text);

/** A plain copy of `value` that may leave the phone: no secrets, and of an error neither `internalData` nor an answer. */
export function redact(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return redactText(value);
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Date) return value.toJSON();
  if (depth === MAX_DEPTH) return MASK;
  if (Array.isArray(value)) return value.map((item) => redact(item, depth + 1));

  const isError = value instanceof Error;
  const fields = isError ? { ...value, name: value.name, message: value.message, stack: value.stack } : value;
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([name]) => name !== 'internalData' && !(isError && ANSWER_FIELDS.includes(name)))
      .map(([name, field]) => [name, SECRET_FIELD.test(name) ? MASK : redact(field, depth + 1)]),
  );
}
