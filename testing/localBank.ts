import { fork } from 'node:child_process';
import { join } from 'node:path';
import { config } from '#/core/config/config';
import { endpoints } from '#/core/config/shared';
import type { Config } from '#/core/config/types';

/** Changes the build's settings for the rest of the test file. */
export function setConfig(settings: Partial<Config>) {
  Object.assign(config, settings);
}

/** Starts a local bank with fresh data for the tests of this file, and points the app at it. */
export function withLocalBank(): { url: string } {
  const bank = { url: '' };
  let stop = () => {};

  beforeAll(async () => {
    const child = fork(join(__dirname, 'bankProcess.mts'), { execArgv: [] });
    stop = () => child.kill();
    bank.url = await new Promise<string>((resolve, reject) => {
      child.once('message', (url) => resolve(String(url)));
      child.once('exit', () => reject(new Error('The local bank did not start.')));
    });
    setConfig(endpoints({ api: bank.url, identity: bank.url }));
  });
  afterAll(() => stop());

  return bank;
}
