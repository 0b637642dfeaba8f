import { globSync } from 'node:fs';
import { join } from 'node:path';

export const ROOT = join(import.meta.dirname, '..', '..');

/** Builds and other things that can be made again. */
export const CACHE = join(ROOT, '.cache');

/** Paths from the project's root, sorted, with forward slashes on every system. */
export function findFiles(...patterns: string[]): string[] {
  return globSync(patterns, { cwd: ROOT })
    .map((file) => file.replaceAll('\\', '/'))
    .sort();
}

/** Whether the file is, or lies in, one of the paths. No paths mean the whole project. */
export function isWithin(file: string, paths: string[]): boolean {
  return paths.length === 0 || paths.some((path) => `${file}/`.startsWith(`${path.replace(/^\.\/|\/$/g, '')}/`));
}
