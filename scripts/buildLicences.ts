// Collects the notices of all packages whose code is in the app.
import { writeFileSync } from 'node:fs';
import { ensureBuild } from './lib/builds.ts';
import { describeLicences, LICENCES, packagesOfRelease } from './lib/licences.ts';

await ensureBuild('release', () => console.log('Building a release …'));
writeFileSync(LICENCES, `${JSON.stringify(describeLicences(packagesOfRelease()), null, 2)}\n`);
