import { basename, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { answerAllQuestions, reopenApplication } from '../../bank/testing/sampleAnswers.ts';
import { findFiles, ROOT } from '../../scripts/lib/paths.ts';
import { readAllTexts } from '../../scripts/lib/textTables.ts';
import { GENERATIONS, type Generation, turnFlags } from './flags.ts';
import type { Action, Leg, Locate, Visit } from './Leg.ts';
import type { Setting, Step, Stop } from './Stop.ts';

/** Starting the app takes longer than a stop. */
const MOST_STOPS_OF_A_LEG = { looking: 10, pressing: 5 };

type TabledStop = Stop & { table: string };

interface PlannedLeg extends Leg {
  /** Readies the bank, and works out what each stop takes from it. */
  prepare(stage: Pick<Setting, 'bank' | 'practice' | 'url'>): Promise<Visit[]>;
}

const nameOf = ({ route, reaches, name }: Stop) => [reaches ?? route, name].filter(Boolean).join(', ');

function patternOfKey(key: string): string {
  const texts = readAllTexts()[key];
  if (!texts) throw new Error(`The tour names the text "${key}", which no table has.`);
  const literal = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const patterns = Object.values(texts).map((text) =>
    text
      .split(/ ?\{\w+\} ?/)
      .map(literal)
      .join('.*'),
  );
  return `(?:${patterns.join('|')})`;
}

function locate(target: string | RegExp | { testID: string }): Locate {
  if (typeof target === 'string') return { patterns: [`^${patternOfKey(target)}$`, patternOfKey(target)] };
  return target instanceof RegExp ? { patterns: [target.source] } : target;
}

function toAction(step: Step): Action {
  if ('fill' in step) return { kind: 'fill', target: locate(step.fill), text: step.with };
  return 'press' in step ? { kind: 'press', target: locate(step.press) } : { kind: 'see', target: locate(step.see) };
}

function toVisit(stop: TabledStop, setting: Setting): Visit {
  const { table, route, within, steps = [], reaches = route } = stop;
  const params = typeof stop.params === 'function' ? stop.params(setting) : stop.params;
  const opening = within ? { route: within, params: { screen: route, params } } : { route, params };
  return { table, name: nameOf(stop), ...opening, actions: steps.map(toAction), reaches };
}

/** Stops of one customer share a phone, except those that need a bank of their own. */
function groupStops(stops: TabledStop[]): TabledStop[][] {
  const groups = Map.groupBy(stops, (stop) =>
    stop.prepare || stop.isAlone ? stop : [stop.customer, stop.from, Boolean(stop.steps)].join(),
  );
  return [...groups.values()].flatMap((group) => {
    const most = group[0]?.steps ? MOST_STOPS_OF_A_LEG.pressing : MOST_STOPS_OF_A_LEG.looking;
    return [...Map.groupBy(group, (_, index) => Math.floor(index / most)).values()];
  });
}

function toLeg(stops: TabledStop[], index: number, turnedBeside?: Generation): PlannedLeg {
  const customer: CastName = stops[0]?.customer ?? 'ada';
  const names = stops.map((stop) => `${stop.table}: ${nameOf(stop)}`).join('; ');
  return {
    title: `${turnedBeside ? 'flags turned, ' : ''}${index + 1}: ${names}`,
    customer,
    from: stops[0]?.from ?? 'home',
    routes: stops.flatMap(({ route, within, reaches }) => [route, within ?? [], reaches ?? []].flat()),
    async prepare(stage) {
      const setting = { ...stage, customer, customerId: CAST[customer].id };
      const applicant = stops[0]?.from === 'application' && stage.bank.state.customers[setting.customerId];
      if (applicant) {
        reopenApplication(stage.bank, applicant);
        answerAllQuestions(stage.bank, applicant);
      }
      if (turnedBeside) await turnFlags(setting, turnedBeside);
      for (const stop of stops) await stop.prepare?.(setting);
      return stops.map((stop) => toVisit(stop, setting));
    },
  };
}

/** The stops of all tables, or of those that `TOUR_TABLES` names. */
async function readStops(): Promise<TabledStop[]> {
  const all = findFiles('e2e/tour/tables/*.ts').map((file) => basename(file, '.ts'));
  const chosen = process.env.TOUR_TABLES ? process.env.TOUR_TABLES.split(',') : all;
  const stops = chosen.map(async (table) => {
    if (!all.includes(table)) throw new Error(`The tour has no table "${table}". It has: ${all.join(', ')}.`);
    const { tour }: { tour: Stop[] } = await import(pathToFileURL(join(ROOT, `e2e/tour/tables/${table}.ts`)).href);
    return tour.map((stop) => ({ ...stop, table }));
  });
  return (await Promise.all(stops)).flat();
}

export const readLegs = async () => groupStops(await readStops()).map((group, index) => toLeg(group, index));

/** What flags change is walked again with them turned around. */
export async function readTurnedLegs() {
  const flagged = (await readStops()).filter(({ isFlagged }) => isFlagged);
  return GENERATIONS.flatMap((generation) => {
    const named = flagged.map((stop) => ({
      ...stop,
      name: [stop.name, `${generation} screens`].filter(Boolean).join(', '),
    }));
    return groupStops(named).map((group, index) => toLeg(group, index, generation));
  });
}
