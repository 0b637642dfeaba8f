import { config } from '#/core/config/config';

const originOf = (url: string) => /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase();

/** Encrypted, or the shop of the local bank, which no released app talks to. */
export function isSafeAddress(url: string): boolean {
  const origin = originOf(url);
  return origin !== undefined && (origin.startsWith('https:') || origin === originOf(config.gqlUrls.apiHost));
}
