/*
 * Measures how fast the app and its practice bank are, and prints one table line per figure with
 * its ratio to a yardstick. Code generation runs first, then the browser measurements, which a
 * first argument of `bank` leaves out, then the bank's own. Browser measurements open a new phone
 * and mostly return a `Sample`; `measureApp` pushes these into rows, round by round. At the end
 * the medians of a row's values and yardsticks are divided, and a ratio over the limit sets the
 * exit code to 1.
 */
import { createPracticeClient } from '../bank/practice/client.ts';
import { measureBusyYears } from '../e2e/bench/busyYears.ts';
import { measureFirstOpening } from '../e2e/bench/firstOpening.ts';
import { HUBS, type Hub, visit } from '../e2e/bench/hubs.ts';
import { countLoginAnswers } from '../e2e/bench/loginAnswers.ts';
import {
  heapBytes,
  median,
  momentShown,
  pressUntilShown,
  recordOperations,
  scriptBytesLoaded,
  timeToOpen,
} from '../e2e/bench/measure.ts';
import { openPhone } from '../e2e/support/openPhone.ts';
import { bindAs, enterApp, logIn, passcodeField } from '../e2e/support/signIn.ts';
import type { Phone, PhoneOptions } from '../e2e/support/stage.ts';
import { generate } from './codegen/generate.ts';
import { ensureBuild } from './lib/builds.ts';

// Each figure is measured in turns with its yardstick, so that the ratio holds on any machine.

const ROUNDS = Number(process.env.ROUNDS || 7);

interface Sample {
  value: number;
  yardstick: number;
}

/**
 * The phone is closed whether `measure` resolves or rejects, and a failure still reaches the
 * caller. `path: null` is only a default: measurements that keep it, such as `openHome`, make the
 * first `goto` themselves, after they have begun to record.
 */
async function onNewPhone<Result>(options: PhoneOptions, measure: (phone: Phone) => Promise<Result>) {
  const phone = await openPhone({ path: null, ...options });
  return measure(phone).finally(() => phone.close());
}

const start = (build: PhoneOptions['build'], testId: string) =>
  onNewPhone({ build }, async ({ page }) => {
    const time = await timeToOpen(page, '/', testId);
    // The time is already taken here. Waiting for the network to rest lets scripts that load after
    // the first paint count towards the size.
    await page.waitForLoadState('networkidle');
    return { time, kilobytes: (await scriptBytesLoaded(page)) / 1000 };
  });

/** A bound phone shows nothing before the bank has said that it may. Both pages come from the browser's cache. */
const startAgain = (build: PhoneOptions['build'], testId: string) =>
  onNewPhone({ build, path: '/' }, async (phone) => {
    if (build === 'web') await bindAs(phone, 'ada');
    // Leaving for a blank page makes the timed step a full start, with the files of the first
    // visit already in the cache.
    await phone.page.goto('about:blank');
    return timeToOpen(phone.page, '/', testId);
  });

/**
 * Only these two operations are timed in `openHome`, so the requests of the login just before them
 * do not move its starting point.
 */
const HOME_OPERATIONS = ['Dashboard', 'LiveBalance'];

/** A round trip to a bank over a mobile network. */
const QUERY_TIME = 400;

/** From the first of the home's queries until it is painted, on a phone that has just been started. */
const openHome = () =>
  onNewPhone({}, async (phone): Promise<Sample> => {
    const { page, url } = phone;
    const timings = await recordOperations(page, HOME_OPERATIONS);
    await page.goto('/');
    await bindAs(phone, 'ada');
    await page.reload();
    await passcodeField(page).waitFor();
    // The delay is added once the passcode field is there, so that starting the app is not slowed
    // as well.
    await createPracticeClient(url).addFault({ kind: 'slow', operation: '*', ms: QUERY_TIME, times: 100 });

    const shown = await momentShown(page, 'DashboardReady', () => logIn(phone));
    const queries = await timings();
    // If the two queries run from 1000 to 1400 and from 1050 to 1470, and the home is shown at
    // 1500, the value is 500 and the yardstick 420: a ratio of 1.19.
    return {
      value: shown - Math.min(...queries.map(({ start }) => start)),
      yardstick: Math.max(...queries.map(({ start, end }) => end - start)),
    };
  });

/** From the press until the hub is painted. One that needs no query is held against the time that one would take. */
const openHub = (hub: Hub) =>
  onNewPhone({ customer: 'ada' }, async (phone): Promise<Sample> => {
    const { page, practice } = phone;
    const timings = await recordOperations(page);
    await page.goto('/');
    await enterApp(phone, 'ada');
    // The home's own requests must be over before the delay is added and the hub is pressed, or
    // they would compete with the hub's.
    await page.waitForLoadState('networkidle');
    const entrance = await hub.findEntrance(page);
    await practice.addFault({ kind: 'slow', operation: '*', ms: QUERY_TIME, times: 100 });

    const { start: pressed, end: shown } = await pressUntilShown(page, entrance, hub.readyTestId);
    // Recording began before the login, so whatever started ahead of the press is dropped here.
    const queries = (await timings()).filter(({ start }) => start >= pressed);
    // `QUERY_TIME` is the floor of the yardstick: a hub without queries that is painted 480 ms
    // after the press gives 480 / 400 = 1.2.
    return { value: shown - pressed, yardstick: Math.max(QUERY_TIME, ...queries.map(({ start, end }) => end - start)) };
  });

/**
 * All ten rounds happen on one phone, so memory that the hubs keep adds up. The yardstick has to
 * be read first, after one round; nine more then lead to the value.
 */
const walkHubs = () =>
  onNewPhone({ customer: 'ada', path: '/' }, async ({ page }): Promise<Sample> => {
    async function heapAfter(rounds: number) {
      for (let round = 0; round < rounds; round++) for (const hub of HUBS) await visit(page, hub);
      return (await heapBytes(page)) / 1000;
    }
    const yardstick = await heapAfter(1);
    return { value: await heapAfter(9), yardstick };
  });

/**
 * With a yardstick of 1 the ratio is the count itself: against the limit of 6, six answers pass
 * and seven fail.
 */
const logInSlowly = () =>
  onNewPhone(
    { customer: 'ada', loggedIn: false, clock: true, path: '/' },
    async (phone): Promise<Sample> => ({
      value: await countLoginAnswers(phone),
      yardstick: 1,
    }),
  );

const openList = (length: number) =>
  onNewPhone({ build: 'gallery', path: '/?section=LongLists' }, async ({ page }) => {
    const { start, end } = await pressUntilShown(
      page,
      page.getByRole('button', { name: `${length} rows` }),
      'ActivityList',
    );
    return end - start;
  });

interface Row {
  what: string;
  against: string;
  unit: string;
  /**
   * The highest ratio that still passes, since only a greater one counts as over.
   */
  limit: number;
  /** An aim is printed like a limit, but fails no run. */
  isAim?: boolean;
  samples: Sample[];
}

/**
 * Every call makes a new `samples` array, which `measureApp` fills by pushing and `measureBank`
 * replaces.
 */
const row = (what: string, against: string, unit: string, limit: number): Row => ({
  what,
  against,
  unit,
  limit,
  samples: [],
});

async function measureApp(): Promise<Row[]> {
  for (const build of ['web', 'emptyPage', 'gallery'] as const) {
    await ensureBuild(build, () => console.log(`Building ${build}.`));
  }

  const firstScreen = row('first screen', 'empty page, same libraries', 'ms', 1.3);
  const boundPhone = { ...row('passcode, next start', 'empty page, next start', 'ms', 1.5), isAim: true };
  const size = row('code before login', 'empty page, same libraries', 'kB', 1.4);
  const login = row('last digit to home', 'one answer of the bank', 'answers', 6);
  const home = row('home screen', 'its slowest query', 'ms', 1.3);
  const hubs = new Map(HUBS.map((hub) => [hub, row(`${hub.name} hub`, 'its slowest query', 'ms', 1.3)]));
  const firstOpening = row('first opening of a page', 'its slowest request', 'ms', 2);
  const list = row('list of 1,000 rows', 'list of 20 rows', 'ms', 1.2);
  const heap = row('heap, ten rounds of hubs', 'after the first round', 'kB', 1.2);

  // These do not depend on the machine's load, so once is enough. A hub that cannot be walked ends the run here.
  login.samples.push(await logInSlowly());
  heap.samples.push(await walkHubs());

  // Everything is awaited one after another, so no two phones compete for the machine, and a slow
  // spell falls on a figure and its yardstick alike.
  for (let round = 0; round < ROUNDS; round++) {
    const empty = await start('emptyPage', 'EmptyPage');
    const app = await start('web', 'WelcomeActions');
    firstScreen.samples.push({ value: app.time, yardstick: empty.time });
    size.samples.push({ value: app.kilobytes, yardstick: empty.kilobytes });
    boundPhone.samples.push({
      value: await startAgain('web', 'LoginScreen'),
      yardstick: await startAgain('emptyPage', 'EmptyPage'),
    });
    home.samples.push(await openHome());
    for (const [hub, { samples }] of hubs) samples.push(await openHub(hub));
    firstOpening.samples.push(await onNewPhone({ customer: 'ada' }, measureFirstOpening));
    list.samples.push({ value: await openList(1000), yardstick: await openList(20) });
  }
  return [firstScreen, boundPhone, size, login, home, ...hubs.values(), firstOpening, list, heap];
}

async function measureBank(): Promise<Row[]> {
  const { orders, queries } = await measureBusyYears(ROUNDS);
  return [
    { ...row('order after four busy years', 'on the first day', 'ms', 3), samples: orders },
    { ...row('home, accounts, activities', 'on the first day', 'ms', 1.5), samples: queries },
  ];
}

await generate();
const isOfBankOnly = process.argv[2] === 'bank';
const rows = [...(isOfBankOnly ? [] : await measureApp()), ...(await measureBank())];
const table = rows.map(({ what, against, unit, limit, isAim, samples }) => {
  // The medians are taken separately, so the two may come from different rounds; one outlying
  // round moves neither far.
  const value = median(samples.map((sample) => sample.value));
  const yardstick = median(samples.map((sample) => sample.yardstick));
  const ratio = value / yardstick;
  // Setting `exitCode` rather than exiting lets the whole table be printed first. The unrounded
  // ratio is compared, so 1.304 is printed as 1.30 and is still over 1.3.
  if (ratio > limit && !isAim) process.exitCode = 1;
  const verdict = `${ratio > limit ? 'OVER' : 'within'} ${isAim ? 'the aim of ' : ''}${limit}`;
  return [what, `${Math.round(value)} ${unit}`, against, `${Math.round(yardstick)} ${unit}`, ratio.toFixed(2), verdict];
});

const lines = [['what', '', 'against', '', 'ratio', ''], ...table];
for (const line of lines) {
  // A column is as wide as its longest cell in any line, the header included.
  const widthOf = (column: number) => Math.max(...lines.map((other) => other[column]?.length ?? 0));
  console.log(
    line
      .map((cell, column) => cell.padEnd(widthOf(column)))
      .join('  ')
      .trimEnd(),
  );
}
