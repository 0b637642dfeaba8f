import type { Page } from 'playwright-core';
import { drawer, openDrawer } from '../support/drawer.ts';
import { enterApp } from '../support/signIn.ts';
import type { Phone } from '../support/stage.ts';
import { pressUntilShown } from './measure.ts';

/** So long that it outweighs what a busy machine adds. */
const REQUEST_TIME = 1000;

async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  const conditions = { latency: REQUEST_TIME, downloadThroughput: -1, uploadThroughput: -1 };
  await session.send('Network.emulateNetworkConditions', { offline: false, ...conditions });
}

/** Until the app has fetched what it fetches by itself. */
const untilQuiet = (page: Page) =>
  page.waitForFunction((quietTime) => {
    const arrivals = performance.getEntriesByType('resource').map(({ startTime, duration }) => startTime + duration);
    return performance.now() - Math.max(...arrivals) > quietTime;
  }, 2 * REQUEST_TIME);

/** Without the time for which a request waited until the browser had a connection to spare. */
const slowestRequestSince = (page: Page, start: number) =>
  page.evaluate((from) => {
    const times = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ startTime }) => startTime >= from)
      .map(({ requestStart, responseEnd }) => responseEnd - requestStart);
    return Math.max(...times);
  }, start);

/** From the press until the accounts are painted, over a network that makes each script and each query wait. */
export async function measureFirstOpening(phone: Phone) {
  const { page } = phone;
  await slowDown(page);
  await page.goto('/');
  await enterApp(phone, 'ada');
  await untilQuiet(page);
  await openDrawer(page);
  const accounts = drawer(page).getByRole('button', { name: 'Accounts', exact: true });
  const { start, end } = await pressUntilShown(page, accounts, 'AccountBalance');
  return { value: end - start, yardstick: await slowestRequestSince(page, start) };
}
