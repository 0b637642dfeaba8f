import type { LinkParams } from '#/core/links/FeatureLink';

export type ParsedLink = {
  protocol: string;
  hostname: string;
  pathname: string;
  params: LinkParams;
  /** Not decoded. */
  hashParams: LinkParams;
};

export const trimSlashes = (text: string): string => text.replace(/^\/+/, '').replace(/\/$/, '');

/** Throws for a text that is no address. */
export function parseUrl(url: string): ParsedLink {
  const { protocol, hostname, pathname, searchParams, hash } = new URL(url);
  const hashPieces = hash ? hash.slice(1).split('&') : [];
  return {
    protocol,
    hostname,
    pathname: trimSlashes(pathname),
    params: Object.fromEntries(searchParams),
    hashParams: Object.fromEntries(hashPieces.map((piece) => piece.split('=', 2))),
  };
}

/** Some banks hand their answer back in the fragment, right after our `bank` parameter. */
export const decodeSharpDelimitedUrl = (url: string): string => url.replace(/(\?bank=\w+)#(\w+=)/, '$1&$2');
