import type { Browser, BrowserContext, Locator, Page } from '@playwright/test';
import type { CastName } from '../../bank/customer/cast.ts';
import type { Bank } from '../../bank/frame/bank.ts';
import { createPracticeClient, type PracticeClient } from '../../bank/practice/client.ts';
import { startBank } from '../../bank/server.ts';
import { BUILDS, buildFolder } from '../../scripts/lib/builds.ts';
import { serveBuild, serveBundler } from '../../scripts/lib/serveApp.ts';
import type { Config } from '../../src/core/config/types.ts';
import { answerWalletQuestions } from './answerWalletQuestions.ts';
import { passTime, passTimeUntil } from './clock.ts';
import { openRoute } from './navigation.ts';
import { PATIENCE_MS } from './patience.ts';
import { RETURNING_CUSTOMER } from './returningCustomer.ts';
import { enterApp, installBoundPhone } from './signIn.ts';

export interface PhoneOptions {
  /** The phone is bound to this customer, who is logged in and on the home screen when the journey begins. */
  customer?: CastName;
  /** `false` leaves the customer at the login screen. */
  loggedIn?: boolean;
  /** The customer has turned on biometric login. */
  biometrics?: boolean;
  /** The customer has allowed notifications. */
  pushes?: boolean;
  /** The home screen is new to the customer: the tutorial and the prompts of a first visit come up. */
  isFirstVisit?: boolean;
  /** Runs before the app starts: for flags, scenarios, faults and records in the bank. */
  prepare?(phone: Phone): unknown;
  /** Gives the app a clock that runs as usual and that `passTime` can move on. */
  clock?: boolean;
  /** The address to open first, such as "/?section=Buttons". `null` opens none. */
  path?: string | null;
  build?: 'web' | 'gallery' | 'emptyPage';
  /** Settings of the development build to change, such as `{ enableKeycloak: true }`. */
  config?: Partial<Config>;
  /** The language that the app has stored. */
  locale?: 'en-US' | 'zh-Hant';
  width?: number;
  height?: number;
  hasTouch?: boolean;
  reducedMotion?: boolean;
}

export interface Phone {
  page: Page;
  context: BrowserContext;
  /** Of the local bank, which also serves the app. */
  url: string;
  /** The bank's inside. */
  bank: Bank;
  /** The bank's switches: balances, scenarios, faults, inbox. */
  practice: PracticeClient;
  /** Uncaught errors and what any phone of this bank wrote with `console.error`. */
  errors: string[];
  /** Moves the clocks of the bank and of this phone on in one jump. Needs the option `clock`. */
  passTime(milliseconds: number): Promise<void>;
  /** Moves both clocks on, a second at a time, until this shows. Needs the option `clock`. */
  passTimeUntil(shown: Locator): Promise<void>;
  /** Opens a screen by its route's name, for a script or the tour. A journey takes the customer's way there. */
  open(route: string, params?: object): Promise<void>;
  /** One more phone, for another customer of the same bank. */
  otherPhone(options?: Omit<PhoneOptions, 'build'>): Promise<Phone>;
}

const bundlerUrl = process.env.BUNDLER_URL;

// A test that breaks the connection on purpose makes the browser say so.
const NETWORK_NOISE = /Failed to load resource|WebSocket connection to/;
// Only a development bundle remarks on it: an answer without its one field, as the fault `empty` gives it.
const EMPTIED_ANSWER = /%22message%22%3A125%2C%22args%22%3A%5B%22\w+%22%2C%22%7B%7D%22%5D/;

async function newContext(browser: Browser, baseURL: string, options: PhoneOptions) {
  const { width = 390, height = 844 } = options;
  const context = await browser.newContext({
    baseURL,
    viewport: { width, height },
    timezoneId: 'America/New_York',
    locale: 'en-US',
    hasTouch: options.hasTouch,
    reducedMotion: options.reducedMotion ? 'reduce' : 'no-preference',
    permissions: ['clipboard-read', 'clipboard-write', 'camera', 'microphone'],
  });
  context.setDefaultTimeout(PATIENCE_MS);
  context.setDefaultNavigationTimeout(180_000);
  // Somebody's edit must not reload a page in the middle of a journey.
  if (bundlerUrl) await context.routeWebSocket(/\/(hot|message)$/, () => {});
  if (options.clock) await context.clock.install();
  await context.addInitScript(
    ({ config, locale, stored }) => {
      if (window !== window.top || location.protocol !== 'http:') return;
      globalThis.kivConfigOverrides = config;
      for (const [key, value] of Object.entries(stored)) localStorage.setItem(`kiv.app.${key}`, JSON.stringify(value));
      if (!locale || sessionStorage.getItem('hasLocale')) return;
      sessionStorage.setItem('hasLocale', 'yes');
      localStorage.setItem('kiv.app.USER_LOCALE', JSON.stringify(locale));
    },
    { config: options.config, locale: options.locale, stored: options.isFirstVisit ? {} : RETURNING_CUSTOMER },
  );
  return context;
}

function collectErrors(page: Page, errors: string[]) {
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => {
    const text = message.text();
    if (message.type() !== 'error' || NETWORK_NOISE.test(text) || EMPTIED_ANSWER.test(text)) return;
    errors.push(text);
  });
  page.on('response', async (response) => {
    if (response.status() === 500 && response.url().includes('.bundle')) {
      console.error(`The bundle does not build: ${(await response.text().catch(() => '')).slice(0, 800)}`);
    }
  });
}

/** A local bank that serves a build, and the phones in New York that use it. */
export async function startStage(browser: Browser, build: PhoneOptions['build'] = 'web') {
  const { serveApp } = bundlerUrl
    ? serveBundler(bundlerUrl, build === 'gallery' ? BUILDS.gallery.entry : undefined)
    : serveBuild(buildFolder(build));
  const { url, bank, close: closeBank } = await startBank({ port: 0, serveApp });
  answerWalletQuestions(bank);
  const practice = createPracticeClient(url);
  const phones: Phone[] = [];
  const errors: string[] = [];

  async function addPhone(options: PhoneOptions = {}): Promise<Phone> {
    const { customer, path = '/', loggedIn = true } = options;
    const context = await newContext(browser, url, options);
    const page = await context.newPage();
    collectErrors(page, errors);

    function withClock() {
      if (!options.clock) throw new Error('Only a phone with the option `clock` can pass time.');
      return phone;
    }
    const phone: Phone = {
      page,
      context,
      url,
      bank,
      practice,
      errors,
      passTime: (milliseconds) => passTime(withClock(), milliseconds),
      passTimeUntil: (shown) => passTimeUntil(withClock(), shown),
      open: (route, params) => openRoute(page, route, params),
      otherPhone: addPhone,
    };
    phones.push(phone);

    if (customer) await installBoundPhone(phone, customer, options);
    await options.prepare?.(phone);
    if (path === null) return phone;
    await page.goto(path);
    if (customer && loggedIn) await enterApp(phone, customer, options);
    return phone;
  }

  async function close() {
    await Promise.all(phones.map(({ context }) => context.close()));
    await closeBank();
  }

  return { addPhone, phones, errors, close };
}
