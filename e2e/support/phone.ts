import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { test } from '@playwright/test';
import { MINUTE } from '../../bank/frame/time.ts';
import { letMidnightPass } from '../../bank/testing/letMidnightPass.ts';
import { CACHE } from '../../scripts/lib/paths.ts';
import { type PhoneOptions, type Phone as StartedPhone, startStage } from './stage.ts';

export type Phone = StartedPhone;

interface JourneyOptions extends PhoneOptions {
  /** Errors in the console that the journey brings about on purpose. Any other fails it. */
  expectedErrors?: RegExp;
}

export async function photograph(name: string, phones: Phone[]) {
  const folder = join(CACHE, 'failures');
  mkdirSync(folder, { recursive: true });
  for (const [index, { page }] of phones.entries()) {
    const path = join(folder, `${name.replace(/\W+/g, '-').slice(0, 120)}${index || ''}.png`);
    await page.screenshot({ path, timeout: 10_000 }).then(
      () => console.log(`The screen: ${path}`),
      () => {},
    );
  }
}

/** A test on a new phone with a bank of its own. When it fails, it leaves a picture in `.cache/failures`. */
export function journey(name: string, options: JourneyOptions, walk: (phone: Phone) => Promise<void>) {
  test(name, { tag: options.build === 'gallery' ? '@gallery' : [] }, async ({ browser }) => {
    await letMidnightPass(MINUTE);
    const stage = await startStage(browser, options.build);
    const unexpectedErrors = () => stage.errors.filter((error) => !options.expectedErrors?.test(error));
    try {
      await walk(await stage.addPhone(options));
      assert.deepEqual(unexpectedErrors(), []);
    } catch (error) {
      await photograph(name, stage.phones);
      for (const written of unexpectedErrors()) console.log(`In the console: ${written}`);
      throw error;
    } finally {
      await stage.close();
    }
  });
}
