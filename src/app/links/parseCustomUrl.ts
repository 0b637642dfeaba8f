import { config } from '#/core/config/config';
import type { LinkParams } from '#/core/links/FeatureLink';

export type ParsedCustomLink = {
  hostname: string;
  paths: string[];
  slug: string | null;
  campaignId: string;
  denomination?: string;
  reward?: string;
  queryParams: LinkParams;
};

/** For links on the app's scheme as push messages carry them, which need not be well-formed addresses. */
export function parseUrl(url: string): ParsedCustomLink {
  const [path = '', query = ''] = url.replace(config.appScheme, '').split('?');
  const [hostname = '', ...paths] = path.split('/');
  const queryParams: LinkParams = Object.fromEntries(new URLSearchParams(query));
  const { slug = null, campaignId = '', denomination, reward } = queryParams;
  return { hostname, paths, slug, campaignId, denomination, reward, queryParams };
}
