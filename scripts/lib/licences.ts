import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildFolder } from './builds.ts';
import { ROOT } from './paths.ts';

export const LICENCES = join(ROOT, 'src/assets/licences.json');

/** Their drawings and letters are in the app, and none of their code. */
const DRAWINGS = ['@iconify-json/fluent-emoji-flat', '@phosphor-icons/core', 'circle-flags'];

/** Every file that the built release for phones holds. */
export function filesOfRelease(): string[] {
  const folder = buildFolder('release');
  const [map = ''] = globSync('**/*.map', { cwd: folder });
  const { sections }: { sections: { map: { sources: string[] } }[] } = JSON.parse(
    readFileSync(join(folder, map), 'utf8'),
  );
  return sections.flatMap((section) => section.map.sources);
}

export function packagesOfRelease(): string[] {
  const names = filesOfRelease().map((file) => file.match(/.*\/node_modules\/((?:@[^/]+\/)?[^/]+)/)?.[1] ?? []);
  return [...new Set([...names.flat(), ...DRAWINGS])].sort();
}

/** A font comes under a licence of its own, beside that of its package. */
function licenceOf(name: string): string {
  const [folder = ''] = globSync(`node_modules/{,**/node_modules/}${name}`, { cwd: ROOT }).sort(
    (a, b) => a.length - b.length,
  );
  const files = globSync('{LICEN[CS]E,licen[cs]e,COPYING}*', { cwd: join(ROOT, folder) }).sort();
  if (files.length > 0)
    return files
      .map((file) =>
        readFileSync(join(ROOT, folder, file), 'utf8')
          .replaceAll('\r', '')
          .trim(),
      )
      .join('\n\n');
  const { license, author } = JSON.parse(readFileSync(join(ROOT, folder, 'package.json'), 'utf8'));
  return [license, typeof author === 'string' ? author : author?.name].filter(Boolean).join(', ');
}

/** Packages of one licence and one holder stand together. */
export function describeLicences(names: readonly string[]) {
  const byText = Map.groupBy(names, licenceOf);
  return [...byText].map(([text, packages]) => ({ packages, text }));
}
