import { posix } from 'node:path';

/** Each may import from those before it. */
const LAYERS = ['platform', 'core', 'designKit', 'components', 'domain', 'auth', 'screens', 'app'];

const layerOf = (file: string) => LAYERS.indexOf(file.match(/^src\/([^/]+)\//)?.[1] ?? '');

/** A feature of `screens/` or a subject of `domain/`. */
export const unitOf = (file: string) => file.match(/^src\/(?:screens|domain)\/[^/]+/)?.[0];

/** What a file imports, by whatever way, as paths in the project. */
export function importsOf(file: string, source: string): { path: string; target: string }[] {
  const names = source.matchAll(/\b(?:from|import|require)\b\s*\(?\s*'((?:#|\.)[^']+)'/g);
  return [...names].map(([, path = '']) => ({
    path,
    target: path.startsWith('.')
      ? posix.join(posix.dirname(file), path)
      : path.replace(/^#testing\//, 'testing/').replace(/^#\//, 'src/'),
  }));
}

/** Why a file may not import that, if it may not (docs/architecture.md). */
export function findMisdirection(file: string, { path, target }: { path: string; target: string }): string | undefined {
  if (file.startsWith('bank/')) {
    return target.startsWith('src/')
      ? 'The local bank shares no code with the app, as the real one does not. They meet in the schema.'
      : undefined;
  }
  const layer = layerOf(file);
  const targetLayer = layerOf(`${target}/`);
  if (layer < 0 || /\.test\.tsx?$/.test(file)) return undefined;
  if (targetLayer > layer || target.startsWith('testing/')) {
    return `${LAYERS[layer]}/ may only import from ${LAYERS.slice(0, layer).join(', ') || 'itself'}. Move what both need down, or let the feature hand it in through its record.`;
  }
  if (targetLayer !== layer && path.startsWith('.') && targetLayer >= 0)
    return "Reach another layer through the alias '#/'.";
  const isOwnFile = unitOf(target) === unitOf(file) && path.startsWith('.');
  return target.startsWith('src/screens/') && layer === targetLayer && !isOwnFile
    ? 'A feature imports no other feature, and its own files by relative paths. What several need stands in domain/.'
    : undefined;
}
