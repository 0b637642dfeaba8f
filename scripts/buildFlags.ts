// Copies the flags of the bank's currencies from `circle-flags` into the app's assets.
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

const SOURCE = new URL('../node_modules/circle-flags/', import.meta.url);
const TARGET = new URL('../src/assets/flags/', import.meta.url);

const COUNTRIES = {
  AUD: 'au',
  CAD: 'ca',
  CHF: 'ch',
  CNY: 'cn',
  EUR: 'european_union',
  GBP: 'gb',
  HKD: 'hk',
  JPY: 'jp',
  NZD: 'nz',
  SGD: 'sg',
  THB: 'th',
  USD: 'us',
};

/** The app rounds a flag itself: masks are slow on Android, and their names collide in a browser. */
function readSquareFlag(country: string): string {
  const drawing = readFileSync(new URL(`flags/${country}.svg`, SOURCE), 'utf8');
  const shapes = /<g mask="url\(#a\)">(.*)<\/g>/s.exec(drawing)?.[1];
  if (!shapes) throw new Error(`The flag "${country}" is not drawn as expected`);
  return `<svg viewBox="0 0 512 512">${shapes}</svg>`;
}

const flags = Object.entries(COUNTRIES).map(([currency, country]) => [currency, readSquareFlag(country)]);

mkdirSync(TARGET, { recursive: true });
writeFileSync(new URL('flags.json', TARGET), `${JSON.stringify(Object.fromEntries(flags), null, 2)}\n`);
copyFileSync(new URL('LICENSE.md', SOURCE), new URL('LICENSE.md', TARGET));
