/*
 * Fills placeholders in editors' texts with values read from a record by path. `readPath` does the
 * lookup and can be used alone; `formatStringWithObject` calls it for each placeholder found.
 */
import { APP_ENV } from '#/core/config/config';
import { Journey, Logger, Squad } from '#/core/log/Logger';

const DATA_PLACEHOLDER = /\$\{ *data\.([^{}\s]+) *\}/g;
const PLACEHOLDER = /\{ *([^{}\s]+) *\}/g;
const UNSAFE = ['__proto__', 'prototype', 'constructor'];

/** The value at a path such as "criteria.data.stages[0].spent", through properties of its own only. */
export function readPath(data: unknown, path: string | null | undefined): unknown {
  // Dots and brackets both part the segments: "stages[0].spent" gives stages, 0 and spent.
  const segments = path?.match(/[^.[\]]+/g);
  if (!path || !/^[a-z]/i.test(path) || !segments || segments.some((segment) => UNSAFE.includes(segment)))
    return undefined;
  let value = data;
  for (const segment of segments) {
    if (typeof value !== 'object' || value === null || !Object.hasOwn(value, segment)) return undefined;
    value = Reflect.get(value, segment);
  }
  return value;
}

/** Fills `{path}` and `${data.path}` with what the record has there. */
export function formatStringWithObject(text: string | null | undefined, data: unknown): string {
  if (!text) return '';

  function fill(matched: string, path: string): string {
    const value = readPath(data, path);
    // Zero and `false` are values and are printed; just null and undefined count as missing.
    if (value !== undefined && value !== null) return String(value);
    // Outside production the placeholder stays visible in the text; in production it is logged and
    // becomes empty.
    if (APP_ENV !== 'prod') return matched;
    Logger.error(
      'Error when formatting progress string',
      { str: text, matched },
      { squad: Squad.MARKETING_TECH, journey: Journey.REWARDS_HUB },
    );
    return '';
  }

  // The `$` form goes first, since the second pattern also matches the braces inside it and would
  // leave the `$` behind.
  return text.replace(DATA_PLACEHOLDER, fill).replace(PLACEHOLDER, fill);
}
