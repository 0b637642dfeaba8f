import { readFileSync } from 'node:fs';
import { stripTypeScriptTypes } from 'node:module';
import { join } from 'node:path';
import { findFiles, ROOT } from './paths.ts';

type TextTable = Record<string, { en?: string; zh?: string }>;

export const isTextTable = (source: string) => source.includes('= defineTexts(');

/** A table is plain data, so it is read by running its file without the imports. */
export function readTextTable(source: string): TextTable {
  const code = stripTypeScriptTypes(source)
    .replace(/^import\b[^;]*;/gm, '')
    .replace(/^export /gm, '');
  const table: TextTable = {};
  new Function('defineTexts', code)((texts: TextTable) => Object.assign(table, texts));
  return table;
}

let allTexts: TextTable | undefined;

export function readAllTexts(): TextTable {
  allTexts ??= Object.fromEntries(
    findFiles('src/**/*.ts')
      .filter((file) => !/\.(test|generated)\./.test(file))
      .map((file) => readFileSync(join(ROOT, file), 'utf8'))
      .filter(isTextTable)
      .flatMap((source) => Object.entries(readTextTable(source))),
  );
  return allTexts;
}
