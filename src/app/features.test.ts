import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Event } from '#/core/graphql/schema.generated';
import { SwitchRoutes } from '#/core/navigation/routes';
import { createTestStore } from '#testing/createTestStore';
import { features } from './features';
import { startFeatures } from './startFeatures';

const readSources = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test|\.generated)\.tsx?$/.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'));

const appSources = readSources(join(__dirname, '..'));
const bankSources = readSources(join(__dirname, '../../bank'));

/** The members that files add to an interface. The compiler knows them, but not whether anybody registers them. */
const declaredIn = (name: string, sources = appSources) =>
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

test('the bank sends each push that the app opens, and no other', () => {
  // News of an application, which the login shows by itself.
  const sent = declaredIn('NotificationData', bankSources).filter((code) => code !== 'ApplicationUpdated');
  // Scratch cards had another page once, and messages about it may still lie in the notification centre.
  const opened = registeredIn('push').filter((code) => code !== 'SCRATCH_CARD');
  expect(opened.sort()).toEqual(sent.sort());
});

test('the bank’s content links to what the app opens', () => {
  const hosts = bankSources.flatMap((source) => source.match(/(?<=(?:[cC]taUrl|link): ')(?!https:)[\w-]+/g) ?? []);
  expect(hosts.length).toBeGreaterThan(20);
  expect(hosts.filter((host) => !['dashboard', ...registeredIn('links')].includes(host))).toEqual([]);
});

test('somebody listens to each event of the bank', () => {
  const isRead = (event: string) => appSources.some((source) => new RegExp(`\\b${event}\\b`).test(source));
  expect(Object.values(Event).filter((event) => !isRead(event))).toEqual([]);
});

/** No two open screens can be filling in different things there. */
const WITHOUT_FORM = [
  // What the app knows, and how its pages stand.
  ...[
    'app',
    'auth',
    'callBar',
    'referenceData',
    'flowOwners',
    'notifications',
    'customer',
    'deposits',
    'launchPrompts',
  ],
  ...[
    'chat',
    'chatV3',
    'contactCentreConfig',
    'conversationSurvey',
    'videoCall',
    'voiceCall',
    'kivStory',
    'recentStocks',
  ],
  ...['mutualFunds', 'iads', 'remit', 'invitationCode', 'kivPicks', 'kivPlus', 'marketing', 'reminders'],
  ...['transactionReview', 'investments.postOnboard', 'investments.va'],
  // Something that happens once to a customer: each of its pages shows how far it is.
  ...['onboarding', 'offboarding', 'rebinding', 'credit', 'investments.signup', 'investments.offboarding'],
  // A text that was read or agreed to.
  ...['cashback', 'investments.editQuestionAnswer'],
];

test('each slice that holds a form belongs to the flow that fills it in', () => {
  const partsOf = ([slice, state]: [string, object]) =>
    ['cards', 'investments', 'payments'].includes(slice)
      ? Object.entries(state).flatMap(([part, value]) => (value?.constructor === Object ? `${slice}.${part}` : []))
      : slice;
  const forms = Object.entries(createTestStore().getState())
    .flatMap(partsOf)
    .filter((form) => !WITHOUT_FORM.includes(form));
  const owned = appSources.flatMap((source) => source.match(/(?<=useOwnFlow\(\s*['`])[\w.]+/g) ?? []);
  expect(forms).toContain('billPayment');
  expect(forms.filter((form) => !owned.some((start) => form.startsWith(start)))).toEqual([]);
});
