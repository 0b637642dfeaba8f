/*
 * Describes, for each host of an environment, the two JSON files through which Android and iOS
 * learn that an app may open the links of a site. Hosts and paths are read from the app's own
 * sources at each call, while the certificate's fingerprint and the team come from the caller.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './paths.ts';

/**
 * One id serves both platforms: alone as Android's package name, and behind the team and a dot for
 * iOS.
 */
const APP_IDS = { prod: 'hk.kivbank.app', stg: 'hk.kivbank.app.stg' };

type OwnLinks = Record<keyof typeof APP_IDS, { hosts: Record<string, string> }>;

const read = (file: string) => JSON.parse(readFileSync(join(ROOT, file), 'utf8'));

/** By host, from the lists that the native projects are made of. On the bank's own site only some paths are the app's. */
export function describeLinkFiles(environment: keyof typeof APP_IDS, fingerprint: string, team: string) {
  const appId = APP_IDS[environment];
  const { hosts } = (read('src/core/config/ownLinks.json') as OwnLinks)[environment];
  // Used for hosts.web alone, where a value 'pay' would become '/pay*'. Other hosts get '*', which
  // covers every path.
  const paths = Object.values<string>(read('src/core/links/universalLinkTypes.json'));
  return Object.fromEntries(
    Object.values(hosts).map((host) => [
      host,
      {
        'assetlinks.json': [
          {
            relation: ['delegate_permission/common.handle_all_urls'],
            target: { namespace: 'android_app', package_name: appId, sha256_cert_fingerprints: [fingerprint] },
          },
        ],
        'apple-app-site-association': {
          applinks: {
            details: [
              {
                appIDs: [`${team}.${appId}`],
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
