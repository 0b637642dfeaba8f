import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { changedUnderOneVersion, FILE, printDocuments } from './lib/legalDocuments.ts';

const committed = execFileSync('git', ['show', 'HEAD:src/assets/legalDocuments.json'], {
  encoding: 'utf8',
  maxBuffer: 10_000_000,
});
const documents = printDocuments();
const changed = changedUnderOneVersion(JSON.parse(committed), JSON.parse(documents));
if (changed.length > 0) {
  console.error(`Raise the version and set the day in bank/content/published/documents.ts: ${changed.join(', ')}.`);
  process.exit(1);
}
writeFileSync(FILE, documents);
