/*
 * Serves the bank's static files, the texts of all its domains, and what the app asks about
 * versions, maintenance and the landing picture. `seed` puts the release into the bank's state,
 * and the resolvers read it from there at each request, so it has to run before them.
 */
import { readFile } from 'node:fs/promises';
import type { Domain, HttpRoute } from '../frame/domain.ts';
import { languageOf } from './DomainContent.ts';
import { FIRST_RELEASE, type Release } from './release.ts';
import { releaseTexts, texts } from './texts.ts';

declare module '../frame/domain.ts' {
  interface BankState {
    release: Release;
  }
}

const staticFiles: HttpRoute = {
  method: 'GET',
  path: '/static/*',
  async handle(request) {
    // A dot may stand only before the extension, so no path climbs out of `static`.
    const [, path, kind] = /^\/(static(?:\/[\w-]+)+\.(png|json))$/.exec(new URL(request.url).pathname) ?? [];
    const file = path && (await readFile(new URL(path, import.meta.url)).catch(() => null));
    if (!file) return new Response('Not found.', { status: 404 });
    return new Response(file, {
      headers: { 'content-type': kind === 'png' ? 'image/png' : 'application/json', 'cache-control': 'max-age=3600' },
    });
  },
};

export const content: Domain = {
  name: 'content',
  schema: new URL('./schema.graphql', import.meta.url),
  texts,
  routes: [staticFiles],
  seed({ state }) {
    // A copy, so that changes to the state don't reach the constant and the next seed starts from
    // the same release.
    state.release = structuredClone(FIRST_RELEASE);
  },
  resolvers: {
    Query: {
      maintenanceAndAppVersions(_, { locale }, { bank }) {
        const { release } = bank.state;
        const { update, maintenance } = releaseTexts[languageOf(locale)];
        return {
          appVersionInfo: { ...release, ...update },
          maintenance: { ...release, ...maintenance },
        };
      },
      // Fills in only the first `{origin}` of each text.
      appStrings: (_, __, { bank, origin }) =>
        bank.domains
          .flatMap((domain) => Object.entries(domain.texts ?? {}))
          .map(([identifier, { en, zh }]) => ({
            identifier,
            enUs: en.replace('{origin}', origin),
            zhHant: zh.replace('{origin}', origin),
          })),
      preLoginMarketingScreen(_, __, { bank, origin }) {
        const theme = bank.state.release.landingTheme;
        // Without a theme there is no screen at all.
        return theme && { theme, image: { url: `${origin}/static/landing.png` } };
      },
    },
  },
};
