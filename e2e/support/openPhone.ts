import { chromium } from '@playwright/test';
import { generate } from '../../scripts/codegen/generate.ts';
import { ensureBuild } from '../../scripts/lib/builds.ts';
import { launchOptions } from '../../scripts/lib/chromium.ts';
import { type Phone, type PhoneOptions, startStage } from './stage.ts';

/** A phone for a script, with a browser and a bank of its own. The app is built first if it has changed. */
export async function openPhone(options: PhoneOptions = {}): Promise<Phone & { close(): Promise<void> }> {
  const { build = 'web' } = options;
  if (!process.env.BUNDLER_URL) {
    const problems = await generate();
    if (problems.length > 0) throw new Error(problems.join('\n'));
    await ensureBuild(build, () => console.log(`Building ${build}.`));
  }

  const browser = await chromium.launch(launchOptions());
  const stage = await startStage(browser, build);
  const close = () => stage.close().finally(() => browser.close());
  try {
    return { ...(await stage.addPhone(options)), close };
  } catch (error) {
    console.error(stage.errors.join('\n'));
    await close();
    throw error;
  }
}
