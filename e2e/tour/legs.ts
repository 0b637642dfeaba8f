import { basename, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { answerAllQuestions, reopenApplication } from '../../bank/onboarding/questions/sampleAnswers.ts';
import { findFiles, ROOT } from '../../scripts/lib/paths.ts';
import { readAllTexts } from '../../scripts/lib/textTables.ts';
import type { Action, Leg, Locate, Visit } from './Leg.ts';
import type { Setting, Step, Stop } from './Stop.ts';

const MOST_STOPS_OF_A_LEG = 8;

export interface PlannedLeg extends Leg {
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
      .split(/\{\w+\}/)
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

function toVisit(stop: Stop, setting: Setting): Visit {
  const { route, within, steps = [], reaches = route } = stop;
  const params = typeof stop.params === 'function' ? stop.params(setting) : stop.params;
  const opening = within ? { route: within, params: { screen: route, params } } : { route, params };
  return { name: nameOf(stop), ...opening, actions: steps.map(toAction), reaches };
}

/** Stops that only look share a phone. One that changes the bank or presses something gets its own. */
function groupStops(stops: Stop[]): Stop[][] {
  const groups = Map.groupBy(stops, (stop) => (stop.prepare || stop.steps ? stop : `${stop.customer} ${stop.from}`));
  return [...groups.values()].flatMap((group) => [
    ...Map.groupBy(group, (_, index) => Math.floor(index / MOST_STOPS_OF_A_LEG)).values(),
  ]);
}

function toLeg(table: string, stops: Stop[], index: number): PlannedLeg {
  const customer: CastName = stops[0]?.customer ?? 'ada';
  return {
    title: `${table} ${index + 1}: ${stops.map(nameOf).join('; ')}`,
    table,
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
      for (const stop of stops) await stop.prepare?.(setting);
      return stops.map((stop) => toVisit(stop, setting));
    },
  };
}

/** The legs of all tables, or of those that `TOUR_TABLES` names. */
export async function readLegs(): Promise<PlannedLeg[]> {
  const all = findFiles('e2e/tour/tables/*.ts').map((file) => basename(file, '.ts'));
  const chosen = process.env.TOUR_TABLES ? process.env.TOUR_TABLES.split(',') : all;
  const legs = chosen.map(async (table) => {
    if (!all.includes(table)) throw new Error(`The tour has no table "${table}". It has: ${all.join(', ')}.`);
    const { tour }: { tour: Stop[] } = await import(pathToFileURL(join(ROOT, `e2e/tour/tables/${table}.ts`)).href);
    return groupStops(tour).map((stops, index) => toLeg(table, stops, index));
  });
  return (await Promise.all(legs)).flat();
}
