import { config } from '#/core/config/config';

/** An empty prefix matches nothing, and a host does not match a longer one that merely begins like it. */
function beginsWith(url: string, prefix: string): boolean {
  if (!prefix || !url.startsWith(prefix)) return false;
  return /[/:]$/.test(prefix) || /^($|[/?#])/.test(url.slice(prefix.length));
}

export const isAdjustSchemaLink = (url: string): boolean =>
  beginsWith(url, config.adjust.universalLinkScheme) || beginsWith(url, config.adjust.brandedDomainScheme);
