import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './paths.ts';

const APP_ID = 'hk.kivbank.app';

const read = (file: string): Record<string, string> => JSON.parse(readFileSync(join(ROOT, file), 'utf8'));

/** By host, from the lists that the native projects are made of. On the bank's own site only some paths are the app's. */
export function describeLinkFiles(fingerprint: string, team: string) {
  const hosts = read('src/core/config/linkHosts.json');
  const paths = Object.values(read('src/core/links/universalLinkTypes.json'));
  return Object.fromEntries(
    Object.values(hosts).map((host) => [
      host,
      {
        'assetlinks.json': [
          {
            relation: ['delegate_permission/common.handle_all_urls'],
            target: { namespace: 'android_app', package_name: APP_ID, sha256_cert_fingerprints: [fingerprint] },
          },
        ],
        'apple-app-site-association': {
          applinks: {
            details: [
              {
                appIDs: [`${team}.${APP_ID}`],
                components: (host === hosts.web ? paths.map((path) => `/${path}*`) : ['*']).map((path) => ({
                  '/': path,
                })),
              },
            ],
          },
        },
      },
    ]),
  );
}
