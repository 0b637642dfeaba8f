export const JEST = 'node_modules/jest/bin/jest.js';

export const PHONE_TOURS = [JEST, '--config=testing/tour/jest.config.js'];

export const PLAYWRIGHT = ['node_modules/@playwright/test/cli.js', 'test', '--config=e2e/playwright.config.ts'];

/** A machine far from Hong Kong exposes every use of its own clock. */
export const TEST_ENVIRONMENT = {
  ...process.env,
  TZ: 'America/New_York',
  NODE_OPTIONS: '--disable-warning=ExperimentalWarning',
};
