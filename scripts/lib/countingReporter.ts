import type { TestEvent } from 'node:test/reporters';

/** Writes how many of `node:test`'s tests passed and failed, as JSON. */
export default async function* countingReporter(events: AsyncIterable<TestEvent>) {
  for await (const event of events) {
    if (event.type !== 'test:summary' || event.data.file !== undefined) continue;
    const { tests, passed } = event.data.counts;
    yield JSON.stringify({ passed, failed: tests - passed });
  }
}
