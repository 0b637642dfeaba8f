import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import type { BrowserContext, Page } from 'playwright-core';
import { startBank } from '../../bank/server.ts';
import { BUILDS, buildFolder } from '../../scripts/lib/builds.ts';
import { CACHE } from '../../scripts/lib/paths.ts';
import { serveBuild, serveBundler } from '../../scripts/lib/serveApp.ts';
import type { Config } from '../../src/core/config/types.ts';
import { launchBrowser } from './launchBrowser.ts';

export interface PhoneOptions {
  /** The address to open first, such as "/?section=Buttons". `null` opens none, to prepare the bank first. */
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
  /** Of this phone's own local bank, which also serves the app. */
  url: string;
  bank: Awaited<ReturnType<typeof startBank>>['bank'];
  /** Uncaught errors and what the page wrote with `console.error`. */
  errors: string[];
  close(): Promise<void>;
}

const bundlerUrl = process.env.BUNDLER_URL;

// A test that breaks the connection on purpose makes the browser say so.
const NETWORK_NOISE = /Failed to load resource|WebSocket connection to/;

/** A new phone in New York, with a local bank of its own. */
export async function openPhone(options: PhoneOptions = {}): Promise<Phone> {
  const { path = '/', build = 'web', width = 390, height = 844 } = options;
  const app = bundlerUrl
    ? serveBundler(bundlerUrl, build === 'gallery' ? BUILDS.gallery.entry : undefined)
    : serveBuild(buildFolder(build));
  const [server, browser] = await Promise.all([startBank({ port: 0, serveApp: app.serveApp }), launchBrowser()]);

  const context = await browser.newContext({
    baseURL: server.url,
    viewport: { width, height },
    timezoneId: 'America/New_York',
    locale: 'en-US',
    hasTouch: options.hasTouch,
    reducedMotion: options.reducedMotion ? 'reduce' : 'no-preference',
    permissions: ['clipboard-read', 'clipboard-write', 'camera', 'microphone'],
  });
  context.setDefaultTimeout(bundlerUrl ? 40_000 : 20_000);
  context.setDefaultNavigationTimeout(180_000);
  // Somebody's edit must not reload a page in the middle of a journey.
  if (bundlerUrl) await context.routeWebSocket(/\/(hot|message)$/, () => {});
  await context.addInitScript(
    ({ config, locale }) => {
      if (window !== window.top || location.protocol !== 'http:') return;
      globalThis.kivConfigOverrides = config;
      if (!locale || sessionStorage.getItem('hasLocale')) return;
      sessionStorage.setItem('hasLocale', 'yes');
      localStorage.setItem('kiv.app.USER_LOCALE', JSON.stringify(locale));
    },
    { config: options.config, locale: options.locale },
  );

  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error' && !NETWORK_NOISE.test(message.text())) errors.push(message.text());
  });
  page.on('response', async (response) => {
    if (response.status() === 500 && response.url().includes('.bundle')) {
      console.error(`The bundle does not build: ${(await response.text().catch(() => '')).slice(0, 800)}`);
    }
  });
  if (path !== null) await page.goto(path);

  return {
    page,
    context,
    url: server.url,
    bank: server.bank,
    errors,
    async close() {
      await context.close();
      await Promise.all([browser.close(), server.close()]);
    },
  };
}

interface JourneyOptions extends PhoneOptions {
  /** Errors in the console that the journey brings about on purpose. Any other fails it. */
  expectedErrors?: RegExp;
}

/** A test on a new phone. When it fails, it leaves a picture of the screen in `.cache/failures`. */
export function journey(name: string, options: JourneyOptions, walk: (phone: Phone) => Promise<void>) {
  test(name, { timeout: 300_000 }, async (t) => {
    const phone = await openPhone(options);
    try {
      await walk(phone);
      assert.deepEqual(
        phone.errors.filter((error) => !options.expectedErrors?.test(error)),
        [],
      );
    } catch (error) {
      const folder = join(CACHE, 'failures');
      mkdirSync(folder, { recursive: true });
      const picture = join(folder, `${name.replace(/\W+/g, '-').slice(0, 120)}.png`);
      await phone.page.screenshot({ path: picture }).catch(() => {});
      t.diagnostic([`The screen: ${picture}`, ...phone.errors].join('\n'));
      throw error;
    } finally {
      await phone.close();
    }
  });
}
