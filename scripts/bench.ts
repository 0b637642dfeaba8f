import { createPracticeClient } from '../bank/practice/client.ts';
import { median, momentShown, recordOperations, scriptBytesLoaded, timeToOpen } from '../e2e/bench/measure.ts';
import { openPhone } from '../e2e/support/openPhone.ts';
import { bindAs, logIn, passcodeField } from '../e2e/support/signIn.ts';
import type { Phone, PhoneOptions } from '../e2e/support/stage.ts';
import { generate } from './codegen/generate.ts';
import { ensureBuild } from './lib/builds.ts';

// Each figure is measured in turns with its yardstick, so that the ratio holds on any machine.

const ROUNDS = 7;

interface Sample {
  value: number;
  yardstick: number;
}

async function onNewPhone<Result>(options: PhoneOptions, measure: (phone: Phone) => Promise<Result>) {
  const phone = await openPhone({ path: null, ...options });
  return measure(phone).finally(() => phone.close());
}

const start = (build: PhoneOptions['build'], testId: string) =>
  onNewPhone({ build }, async ({ page }) => {
    const time = await timeToOpen(page, '/', testId);
    await page.waitForLoadState('networkidle');
    return { time, kilobytes: (await scriptBytesLoaded(page)) / 1000 };
  });

/** A bound phone shows nothing before the bank has said that it may. Both pages come from the browser's cache. */
const startAgain = (build: PhoneOptions['build'], testId: string) =>
  onNewPhone({ build, path: '/' }, async (phone) => {
    if (build === 'web') await bindAs(phone, 'ada');
    await phone.page.goto('about:blank');
    return timeToOpen(phone.page, '/', testId);
  });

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
    await createPracticeClient(url).addFault({ kind: 'slow', operation: '*', ms: QUERY_TIME, times: 100 });

    const shown = await momentShown(page, 'DashboardReady', () => logIn(phone));
    const queries = await timings();
    return {
      value: shown - Math.min(...queries.map(({ start }) => start)),
      yardstick: Math.max(...queries.map(({ start, end }) => end - start)),
    };
  });

const openList = (length: number) =>
  onNewPhone({ build: 'gallery', path: '/?section=LongLists' }, async ({ page }) => {
    const button = page.getByRole('button', { name: `${length} rows` });
    await button.hover();
    let pressed = 0;
    const shown = await momentShown(page, 'row 10', async () => {
      pressed = await button.evaluate((element: HTMLElement) => {
        const now = performance.now();
        element.click();
        return now;
      });
    });
    return shown - pressed;
  });

await generate();
for (const build of ['web', 'emptyPage', 'gallery'] as const) {
  await ensureBuild(build, () => console.log(`Building ${build}.`));
}

const rows = {
  firstScreen: { what: 'first screen', against: 'empty page, same libraries', unit: 'ms', limit: 1.3 },
  boundPhone: { what: 'passcode, next start', against: 'empty page, next start', unit: 'ms', limit: undefined },
  size: { what: 'code before login', against: 'empty page, same libraries', unit: 'kB', limit: undefined },
  home: { what: 'home screen', against: 'its slowest query', unit: 'ms', limit: 1.5 },
  list: { what: 'list of 1,000 rows', against: 'list of 20 rows', unit: 'ms', limit: undefined },
};
const rounds: Record<keyof typeof rows, Sample>[] = [];

for (let round = 0; round < ROUNDS; round++) {
  const empty = await start('emptyPage', 'EmptyPage');
  const app = await start('web', 'WelcomeActions');
  rounds.push({
    firstScreen: { value: app.time, yardstick: empty.time },
    boundPhone: {
      value: await startAgain('web', 'LoginScreen'),
      yardstick: await startAgain('emptyPage', 'EmptyPage'),
    },
    size: { value: app.kilobytes, yardstick: empty.kilobytes },
    home: await openHome(),
    list: { value: await openList(1000), yardstick: await openList(20) },
  });
}

const table = Object.entries(rows).map(([name, { what, against, unit, limit }]) => {
  const samples = rounds.map((round) => round[name as keyof typeof rows]);
  const value = median(samples.map((sample) => sample.value));
  const yardstick = median(samples.map((sample) => sample.yardstick));
  const ratio = value / yardstick;
  if (limit && ratio > limit) process.exitCode = 1;
  const verdict = limit ? `${ratio > limit ? 'OVER' : 'within'} ${limit}` : '';
  return [what, `${Math.round(value)} ${unit}`, against, `${Math.round(yardstick)} ${unit}`, ratio.toFixed(2), verdict];
});

const lines = [['what', '', 'against', '', 'ratio', ''], ...table];
for (const line of lines) {
  const widthOf = (column: number) => Math.max(...lines.map((other) => other[column]?.length ?? 0));
  console.log(
    line
      .map((cell, column) => cell.padEnd(widthOf(column)))
      .join('  ')
      .trimEnd(),
  );
}
