import { join } from 'node:path';
import { expect, type Locator, type Page } from '@playwright/test';
import { recordJumps } from '../support/jumps.ts';
import { findNavigation } from '../support/navigation.ts';
import { journey, type Phone, photograph } from '../support/phone.ts';
import { enterApp, logIn } from '../support/signIn.ts';
import { watchActivity } from '../support/watchActivity.ts';
import { findTakenBack, readWords } from './claims.ts';
import { PRESSED_ROLES, shownRoutes } from './findings.ts';
import { inspectPage } from './inspectPage.ts';
import type { Action, Visit } from './Leg.ts';
import { readLegs, readTurnedLegs } from './legs.ts';

/** Whoever aims at a control still hits it when it moves by less. */
const LEAST_JUMP = 8;

const { TOUR_SHOTS: shots, TOUR_LOCALE = 'zh', TOUR_WIDTH = '320', TOUR_HEIGHT, TOUR_LATE: late } = process.env;
const locale = TOUR_LOCALE.startsWith('en') ? 'en-US' : 'zh-Hant';
const width = Number(TOUR_WIDTH);
const height = TOUR_HEIGHT ? Number(TOUR_HEIGHT) : undefined;

function candidates(page: Page, { kind, target }: Action): Locator[] {
  if ('testID' in target) return [page.getByTestId(target.testID)];
  return target.patterns.map((pattern) => {
    const name = new RegExp(pattern);
    if (kind === 'see') return page.getByText(name);
    if (kind === 'fill') return page.locator('input, textarea').and(page.getByLabel(name));
    return PRESSED_ROLES.map((role) => page.getByRole(role, { name })).reduce((all, one) => all.or(one));
  });
}

async function act(page: Page, action: Action) {
  const visible = candidates(page, action).map((candidate) => candidate.filter({ visible: true }));
  await visible.at(-1)?.first().waitFor();
  for (const candidate of visible) {
    if ((await candidate.count()) === 0) continue;
    const inDialog = page.locator('[aria-modal="true"]').last().locator(candidate);
    const control = ((await inDialog.count()) > 0 ? inDialog : candidate).first();
    if (action.kind === 'fill') await control.fill(action.text);
    if (action.kind === 'press') await control.click();
    return;
  }
}

async function walk(phone: Phone, visits: Visit[], settle: () => Promise<void>) {
  const { page } = phone;
  const navigation = await findNavigation(page);
  const readState = () => navigation.evaluate((found) => found?.getRootState());
  await settle();
  const start = await readState();
  const problems: string[] = [];
  let loggedBefore = 0;
  if (late) await phone.practice.addFault({ kind: 'slow', operation: '*', ms: Number(late), times: 1e6 });
  const jumps = late ? await recordJumps(page) : async () => [];
  let jumpedBefore = 0;

  async function visit({ table, name, route, params, actions, reaches }: Visit) {
    if (route !== 'Welcome') await phone.open(route, params);
    let left: string[] = [];
    for (const action of actions) {
      await settle();
      if (late) left = await readWords(page);
      await act(page, action);
    }
    await expect.poll(async () => shownRoutes(await readState()), { message: name }).toContain(reaches);
    const settled = settle();
    const takenBack = late ? await findTakenBack(page, settled, left) : [];
    await settled;

    const picture = `${table}-${name.replace(/\W+/g, '-')}-${locale.slice(0, 2)}-${width}.png`;
    if (shots) await page.screenshot({ path: join(shots, picture) });
    const { shown, logged } = await inspectPage(page);
    const jumped = await jumps();
    const moved = jumped
      .slice(jumpedBefore)
      .filter(({ from, to, isAfterInput }) => !isAfterInput && Math.abs(to - from) >= LEAST_JUMP)
      .map(({ text, from, to }) => `Moves from ${from || 'outside'} to ${to || 'outside'}: ${text}`);
    const found = [
      ...shown,
      ...logged.slice(loggedBefore),
      ...moved,
      ...takenBack.map((text) => `Says and takes back: ${text}`),
    ];
    loggedBefore = logged.length;
    jumpedBefore = jumped.length;
    return found;
  }

  for (const [index, stop] of visits.entries()) {
    if (index > 0) await navigation.evaluate((found, state) => state && found?.resetRoot(state), start);
    const found = await visit(stop).catch(async (error: Error) => {
      await photograph(`${stop.table} ${stop.name}`, [phone]);
      return [error.message];
    });
    problems.push(...found.map((problem) => `${stop.table}, ${stop.name}: ${problem}`));
  }
  if (problems.length > 0) throw new Error(`\n${problems.join('\n')}`);
}

for (const { title, customer, from, prepare } of [...(await readLegs()), ...(await readTurnedLegs())]) {
  const bound = from === 'welcome' ? undefined : customer;

  journey(title, { customer: bound, locale, width, height, reducedMotion: true, path: null }, async (phone) => {
    const visits = await prepare(phone);
    const settle = watchActivity(phone.page);
    await phone.page.goto('/');
    if (from === 'home') await enterApp(phone, customer);
    if (from === 'application') await logIn(phone);
    await walk(phone, visits, settle);
  });
}
