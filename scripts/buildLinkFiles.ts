// Writes what the bank's web hosts publish so that their links open the app:
//   npx node scripts/buildLinkFiles.ts prod|stg FINGERPRINT TEAM FOLDER
// with the SHA-256 fingerprint of the key that signs Android releases, and the team id of the iOS releases.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { describeLinkFiles } from './lib/linkFiles.ts';

const [environment, fingerprint, team, folder] = process.argv.slice(2);
if ((environment !== 'prod' && environment !== 'stg') || !fingerprint || !team || !folder) {
  console.error('Say the environment, the fingerprint, the team and a folder.');
  process.exit(2);
}
for (const [host, files] of Object.entries(describeLinkFiles(environment, fingerprint, team))) {
  const target = join(folder, host, '.well-known');
  mkdirSync(target, { recursive: true });
  for (const [name, content] of Object.entries(files))
    writeFileSync(join(target, name), JSON.stringify(content, null, 2));
}
