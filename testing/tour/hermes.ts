// Takes away what Node has and the phones' engine lacks.

const KNOWN_TO_INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

for (const name of Object.getOwnPropertyNames(Intl)) {
  if (!KNOWN_TO_INTL.includes(name)) Reflect.deleteProperty(Intl, name);
}
Reflect.deleteProperty(Array.prototype, 'toSorted');
Reflect.deleteProperty(Array, 'fromAsync');
Reflect.deleteProperty(globalThis, 'crypto');

// The tour runs the phones' own store, on files.
jest.unmock('#/platform/storage/fastStore');

export {};
