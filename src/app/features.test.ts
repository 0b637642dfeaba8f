import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { SwitchRoutes } from '#/core/navigation/routes';
import { features } from './features';
import { startFeatures } from './startFeatures';

const SOURCE = join(__dirname, '..');
const sources = readdirSync(SOURCE, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test|\.generated)\.tsx?$/.test(file))
  .map((file) => readFileSync(join(SOURCE, file), 'utf8'));

/** The members that files add to an interface. The compiler knows them, but not whether anybody registers them. */
const declaredIn = (name: string) =>
  sources
    .flatMap((source) => source.match(new RegExp(`^ {2}interface ${name} \\{\\n[^]*?^ {2}\\}`, 'gm')) ?? [])
    .flatMap((block) => block.match(/(?<=^ {4})\w+(?=\??:)/gm) ?? []);

const registeredIn = (field: 'routes' | 'stacks' | 'reducers' | 'links' | 'push') =>
  [...startFeatures, ...features].flatMap((feature) => Object.keys(feature[field] ?? {}));

test.each([
  ['routes', declaredIn('RouteParams')],
  ['reducers', declaredIn('RootState')],
  ['stacks', Object.values(SwitchRoutes)],
] as const)('all %s that are declared are registered', (field, declared) => {
  const registered = registeredIn(field);
  expect(declared.length).toBeGreaterThan(5);
  expect(declared.filter((name) => !registered.includes(name))).toEqual([]);
});

test.each(['routes', 'stacks', 'reducers', 'links', 'push'] as const)('no two features share %s', (field) => {
  expect(registeredIn(field).filter((name, index, names) => names.indexOf(name) !== index)).toEqual([]);
});

test('no feature that arrives with the login expects to take part in the start', () => {
  expect(features.filter(({ onStartUp }) => onStartUp).map(({ name }) => name)).toEqual([]);
});
