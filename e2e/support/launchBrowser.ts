import { type Browser, chromium } from 'playwright-core';
import { CHROMIUM_ARGUMENTS, ensureChromium } from '../../scripts/lib/chromium.ts';

/** `BROWSER_ENDPOINT` names a Playwright browser server that several runs share. */
export function launchBrowser(): Promise<Browser> {
  const endpoint = process.env.BROWSER_ENDPOINT;
  return endpoint
    ? chromium.connect(endpoint)
    : chromium.launch({ executablePath: ensureChromium(), args: CHROMIUM_ARGUMENTS });
}
