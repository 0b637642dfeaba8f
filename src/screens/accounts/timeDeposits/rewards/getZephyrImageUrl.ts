import { config } from '#/core/config/config';

/** The content service has one picture for each country that the programme flies to. */
export function getZephyrImageUrl(countryCode: string): string {
  return new URL(`/static/destinations/${encodeURIComponent(countryCode)}.png`, config.contentUrl).href;
}
