import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findMisdirection, importsOf } from './lib/importDirection.ts';
import { findFiles, ROOT } from './lib/paths.ts';

// Checks that imports go only in the direction that docs/architecture.md describes.
for (const file of findFiles('{src,bank}/**/*.{ts,tsx}')) {
  for (const each of importsOf(file, readFileSync(join(ROOT, file), 'utf8'))) {
    const problem = findMisdirection(file, each);
    if (!problem) continue;
    console.error(`${file} imports ${each.path}: ${problem}`);
    process.exitCode = 1;
  }
}
