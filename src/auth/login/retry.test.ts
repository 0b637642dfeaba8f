import { retry } from './retry';

test.each([
  [0, 'failure 1'],
  [2, 'failure 3'],
  [3, 'success'],
])('with %s retries, an operation that fails three times ends in %s', async (retries, outcome) => {
  let calls = 0;
  async function operation() {
    calls += 1;
    if (calls <= 3) throw new Error(`failure ${calls}`);
    return 'success';
  }
  expect(await retry(operation, retries).catch((error: Error) => error.message)).toBe(outcome);
});
