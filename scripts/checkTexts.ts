import { readFileSync, writeFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { findFiles, isWithin, ROOT } from './lib/paths.ts';
import { SETTLED_WORDS } from './lib/settledWords.ts';
import { isTextTable, readTextTable } from './lib/textTables.ts';

// Checks what the compiler cannot: that each text is whole, and that its table is loaded where it is used.

const ALWAYS_LOADED = 'src/core/texts/commonTexts.ts';

const shouldFix = process.argv.includes('--fix');
const paths = process.argv.slice(2).filter((argument) => argument !== '--fix');
const sources = new Map(
  findFiles('src/**/*.{ts,tsx}')
    .filter((file) => !/\.(test|generated)\./.test(file))
    .map((file) => [file, readFileSync(join(ROOT, file), 'utf8')]),
);

function report(file: string, problem: string) {
  if (!isWithin(file, paths)) return;
  console.error(`${file}: ${problem}`);
  process.exitCode = 1;
}

const placeholders = (text = '') => [...new Set(text.match(/\{\w+\}/g))].sort().join();

const tableOfKey = new Map<string, string>();
for (const [file, source] of sources) {
  if (!isTextTable(source)) continue;
  try {
    for (const [key, { en, zh }] of Object.entries(readTextTable(source))) {
      if (!en?.trim() || !zh?.trim()) report(file, `"${key}" needs a text in both languages.`);
      if (placeholders(en) !== placeholders(zh)) report(file, `"${key}" has different placeholders in its languages.`);
      if (tableOfKey.has(key)) report(file, `"${key}" already stands in ${tableOfKey.get(key)}.`);
      tableOfKey.set(key, file);
    }
  } catch (error) {
    report(file, `A table of texts must be plain data that needs no import (${error}).`);
  }
}

function checkWords(file: string, source: string) {
  for (const line of source.split('\n')) {
    for (const [unwanted, wanted] of SETTLED_WORDS) {
      const [found] = line.match(unwanted) ?? [];
      if (found) report(file, `writes "${found}" where the app says ${wanted}.`);
    }
  }
}

for (const [file, source] of sources) if (isTextTable(source)) checkWords(file, source);
for (const file of findFiles('bank/**/*.ts')) {
  if (!/\.(test|generated)\./.test(file)) checkWords(file, readFileSync(join(ROOT, file), 'utf8'));
}

function importPath(from: string, table: string): string {
  const target = table.replace(/\.ts$/, '');
  const relative = posix.relative(posix.dirname(from), target);
  if (relative.startsWith('../../')) return target.replace(/^src/, '#');
  return relative.startsWith('.') ? relative : `./${relative}`;
}

function importedFiles(file: string, source: string): string[] {
  return [...source.matchAll(/^import '([^']+)';/gm)].map(
    ([, path = '']) => `${path.startsWith('#') ? path.replace('#', 'src') : posix.join(posix.dirname(file), path)}.ts`,
  );
}

const allKeys = [...tableOfKey.keys()];

/** The keys that a file writes out, and those that it completes from a beginning: `cards.status.${status}`. */
function keysNamedIn(source: string, loaded: readonly string[]): string[] {
  const whole = [...source.matchAll(/['"`]([\w-]+\.[\w.-]+)['"`]/g)].map(([, key = '']) => key);
  const completed = [...source.matchAll(/`((?:[\w-]+\.)+[\w-]*)\$\{/g)].flatMap(([, start = '']) => {
    const keys = allKeys.filter((key) => key.startsWith(start));
    // A short beginning fits much of what the file does not mean, so one table that has such keys is enough.
    const isShort = !/\..*\./.test(start);
    return isShort && keys.some((key) => loaded.includes(tableOfKey.get(key) ?? '')) ? [] : keys;
  });
  return [...whole, ...completed];
}

for (const [file, source] of sources) {
  if (!isWithin(file, paths)) continue;
  const loaded = [file, ALWAYS_LOADED, ...importedFiles(file, source)];
  const missing = [...new Set(keysNamedIn(source, loaded).flatMap((key) => tableOfKey.get(key) ?? []))]
    .filter((table) => !loaded.includes(table))
    .map((table) => `import '${importPath(file, table)}';`);
  if (missing.length === 0) continue;
  const gap = source.startsWith('import') ? '\n' : '\n\n';
  if (shouldFix) writeFileSync(join(ROOT, file), missing.join('\n') + gap + source);
  else report(file, `uses texts that may not be loaded. Add ${missing.join(' ')} or run "npm run texts -- --fix".`);
}
