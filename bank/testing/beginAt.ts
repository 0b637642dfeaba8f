import type { TestContext } from 'node:test';

/** Sets the clock before a test. Unless told otherwise, it is noon in Hong Kong, on a day when the cast pays nothing. */
export const beginAt = (t: TestContext, instant = '2027-04-21T04:00:00Z') =>
  t.mock.timers.enable({ apis: ['Date'], now: new Date(instant) });
