export type Cookie = { readonly name: string; readonly value: string; readonly path: string };
export type Cookies = Readonly<Record<string, Cookie>>;

type StoredCookie = Cookie & { readonly origin: string; readonly expiresAt: number };

// In memory only, like the tokens: a cookie stands for a session.
let stored: readonly StoredCookie[] = [];
let clearings = 0;

const isWithin = (pathname: string, path: string) =>
  pathname === path || pathname.startsWith(path.endsWith('/') ? path : `${path}/`);

function splitPair(pair: string): [name: string, value: string] {
  const [name = '', ...value] = pair.split('=');
  return [name.trim(), value.join('=').trim()];
}

function expiryOf(attributes: ReadonlyMap<string, string>): number {
  const maxAge = attributes.get('max-age');
  const expiresAt = maxAge ? Date.now() + Number(maxAge) * 1000 : Date.parse(attributes.get('expires') ?? '');
  return Number.isNaN(expiresAt) ? Number.POSITIVE_INFINITY : expiresAt;
}

function set(url: string, cookie: Cookie, expiresAt = Number.POSITIVE_INFINITY): void {
  const { origin } = new URL(url);
  const others = stored.filter(
    (held) => held.origin !== origin || held.name !== cookie.name || held.path !== cookie.path,
  );
  stored = [...others, { ...cookie, origin, expiresAt }];
}

/** The one store that every request shares. A cookie only ever goes back to the origin that set it. */
export const cookieStore = {
  set,

  get(url: string): Cookies {
    const { origin, pathname } = new URL(url);
    const matching = stored.filter(
      (cookie) => cookie.origin === origin && isWithin(pathname, cookie.path) && cookie.expiresAt > Date.now(),
    );
    return Object.fromEntries(matching.map(({ name, value, path }) => [name, { name, value, path }]));
  },

  setFromResponse(url: string, setCookieHeader: string): void {
    const [[name, value] = ['', ''], ...rest] = setCookieHeader.split(';').map(splitPair);
    const attributes = new Map(rest.map(([key, text]) => [key.toLowerCase(), text]));
    if (name) set(url, { name, value, path: attributes.get('path') || '/' }, expiryOf(attributes));
  },

  clearAll(): void {
    stored = [];
    clearings += 1;
  },

  /** How often the store was emptied. An answer to a request from before that may not fill it again. */
  countClearings: () => clearings,
};
