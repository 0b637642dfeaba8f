/*
 * Collects the licence texts for the packages whose code or drawings are in the app. The package
 * names come from the source map of the 'release' build, which must have been built before.
 * describeLicences then finds a text for each name and groups the packages whose texts are equal.
 * A package that brings no text gets one written from its declared licence and its holder, and an
 * error is thrown if that is not possible.
 */
import { existsSync, globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildFolder } from './builds.ts';
import { ROOT } from './paths.ts';

export const LICENCES = join(ROOT, 'src/assets/licences.json');

/** Their drawings and letters are in the app, and none of their code. */
const DRAWINGS = ['@iconify-json/fluent-emoji-flat', '@phosphor-icons/core', 'circle-flags'];

/** Who wrote the packages that bring neither a licence's text nor an author. */
const HOLDERS: Record<string, string> = {
  '@iconify-json/fluent-emoji-flat': 'Microsoft Corporation',
  '@react-native/asset-utils': 'Meta Platforms, Inc. and affiliates.',
  '@react-native/js-polyfills': 'Meta Platforms, Inc. and affiliates.',
  '@react-native/normalize-colors': 'Meta Platforms, Inc. and affiliates.',
  '@react-native/virtualized-lists': 'Meta Platforms, Inc. and affiliates.',
  'metro-runtime': 'Meta Platforms, Inc. and affiliates.',
};

/**
 * The holder is part of the text, so packages of different holders do not fall into one group.
 */
const mitLicence = (holder: string) => `MIT License

Copyright (c) ${holder}

Permission is hereby granted, free of charge, to any person obtaining a copy
of this software and associated documentation files (the "Software"), to deal
in the Software without restriction, including without limitation the rights
to use, copy, modify, merge, publish, distribute, sublicense, and/or sell
copies of the Software, and to permit persons to whom the Software is
furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all
copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR
IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY,
FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE
AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER
LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM,
OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE
SOFTWARE.`;

/** Its terms stand in a file of their own in a package that offers two licences. */
const apacheLicence = (holder: string) =>
  `Copyright (c) ${holder}\n\n${readFileSync(join(ROOT, 'node_modules/libphonenumber-js/LICENSE.Apache'), 'utf8').trim()}`;

/**
 * Keyed by the 'license' field of package.json. For any other value licenceOf throws, unless the
 * package brings a licence file.
 */
const TEXTS: Record<string, ((holder: string) => string) | undefined> = {
  MIT: mitLicence,
  'Apache-2.0': apacheLicence,
};

/** Every file that the built release for phones holds. */
export function filesOfRelease(): string[] {
  const folder = buildFolder('release');
  // Without a map the name is empty, the path below is that of the folder itself, and reading it
  // throws.
  const [map = ''] = globSync('**/*.map', { cwd: folder });
  const { sections }: { sections: { map: { sources: string[] } }[] } = JSON.parse(
    readFileSync(join(folder, map), 'utf8'),
  );
  // The map is made of sections, each with a list of sources of its own; together they name the
  // files.
  return sections.flatMap((section) => section.map.sources);
}

export function packagesOfRelease(): string[] {
  const names = filesOfRelease().map((file) => file.match(/.*\/node_modules\/((?:@[^/]+\/)?[^/]+)/)?.[1] ?? []);
  // The drawings are added by hand, since none of their code is in the app. The set removes
  // repeats, and sorting keeps the order the same between runs.
  return [...new Set([...names.flat(), ...DRAWINGS])].sort();
}

/** A font comes under a licence of its own, beside that of its package. */
function licenceOf(name: string): string {
  const topFolder = join('node_modules', name);
  // A package that is not at the top is looked for inside other packages, and the shortest path is
  // taken. If none is found, the top folder stays the default and reading its package.json throws.
  const [folder = topFolder] = existsSync(join(ROOT, topFolder))
    ? []
    : globSync(`node_modules/**/node_modules/${name}`, { cwd: ROOT }).sort((a, b) => a.length - b.length);
  // All matching files are joined, sorted by name, so a second licence is kept beside the first.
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
  // HOLDERS goes before the author that the package names, who may be given as a string or as an
  // object with a name.
  const holder = HOLDERS[name] ?? (typeof author === 'string' ? author : author?.name);
  const write = TEXTS[license];
  if (!write || !holder) throw new Error(`${name} (${license}, ${holder}) brings no text of its licence.`);
  return write(holder);
}

/** Packages of one licence and one holder stand together. */
export function describeLicences(names: readonly string[]) {
  // The whole text is the key, so two texts that differ in one character stay apart.
  const byText = Map.groupBy(names, licenceOf);
  return [...byText].map(([text, packages]) => ({ packages, text }));
}
