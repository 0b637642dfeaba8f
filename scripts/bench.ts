import { median, scriptBytesLoaded, timeToOpen } from '../e2e/bench/measure.ts';
import { openPhone, type Phone, type PhoneOptions } from '../e2e/support/phone.ts';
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

await generate();
for (const build of ['web', 'emptyPage'] as const) await ensureBuild(build, () => console.log(`Building ${build}.`));

const rows = {
  firstScreen: { what: 'first screen', against: 'empty page, same libraries', unit: 'ms', limit: 1.3 },
  size: { what: 'code before login', against: 'empty page, same libraries', unit: 'kB', limit: undefined },
};
const rounds: Record<keyof typeof rows, Sample>[] = [];

for (let round = 0; round < ROUNDS; round++) {
  const empty = await start('emptyPage', 'EmptyPage');
  const app = await start('web', 'WelcomeActions');
  rounds.push({
    firstScreen: { value: app.time, yardstick: empty.time },
    size: { value: app.kilobytes, yardstick: empty.kilobytes },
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
  console.log(line.map((cell, column) => cell.padEnd(widthOf(column))).join('  ').trimEnd());
}
