import { config } from '#/core/config/config';

const CONTENT_HOST = 'https://content.kivbank.example';

/** Where this build finds what lies on the bank's own content host. Nothing for an address elsewhere. */
export const findOwnContent = (address: string): string | undefined =>
  address.startsWith(`${CONTENT_HOST}/`)
    ? config.contentUrl.replace(/\/content\/graphql$/, address.slice(CONTENT_HOST.length))
    : undefined;
