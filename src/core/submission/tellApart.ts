import { isRecord } from '#/core/errors/isRecord';

/** Of a union, all that any of its members has. */
type FieldOf<Value> = Value extends unknown ? Exclude<keyof Value, '__typename'> : never;
type ValueOf<Value, Field> = Value extends unknown ? (Field extends keyof Value ? Value[Field] : undefined) : never;

type Table<Value, Order> = { readonly [Field in FieldOf<Value>]: Rule<ValueOf<Value, Field>, Order> };

/**
 * Whether another value makes it another order. A function says what is compared instead of the value: a number without
 * its blanks, or nothing where another field decides. With one day ago, it is what the order would have been yesterday.
 */
type Rule<Value, Order> =
  | boolean
  | ((value: Value, order: Order, daysAgo: number) => unknown)
  | ([NonNullable<Value>] extends [readonly unknown[] | string | number | boolean]
      ? never
      : Table<NonNullable<Value>, Order>);

/** Decides it for every field of the order, so that a new one does not compile until somebody has thought of it. */
export type TellsApart<Order> = [Order] extends [string | readonly unknown[]] ? true : Table<Order, Order>;

function readField(rule: unknown, value: unknown, order: unknown, daysAgo: number): unknown {
  if (typeof rule === 'boolean') return rule ? value : undefined;
  if (typeof rule === 'function') return rule(value, order, daysAgo);
  const fields = isRecord(value) ? value : {};
  const read = Object.entries(isRecord(rule) ? rule : {})
    .map(([name, each]) => [name, readField(each, fields[name], order, daysAgo)])
    .filter(([, each]) => (each ?? false) !== false);
  // An update may bring choices that the order makes no use of. It must still be the one that was sent before.
  return read.length > 0 ? Object.fromEntries(read) : undefined;
}

/** What two orders have in common that are the same to the customer. */
export const identify = <Order>(tellsApart: TellsApart<Order>, order: Order, daysAgo = 0): unknown =>
  readField(tellsApart, order, order, daysAgo);

/** For a number or a name that is typed, however its signs are grouped. */
export const asTyped = (text?: string | null) => text?.replace(/[\s\p{P}]/gu, '').toUpperCase();
