/*
 * Prints the outcome of each try as it ends, then names the unsteady and failed journeys and, if
 * asked to, writes a summary as JSON. The list of tests taken at the beginning is what the final
 * count is made from.
 */
import { writeFileSync } from 'node:fs';
import type { Reporter, Suite, TestCase, TestError, TestResult } from '@playwright/test/reporter';

/**
 * The first two parts are the root and the project, so ['', 'chromium', 'a.test.ts', 'logs in']
 * becomes "a.test.ts › logs in".
 */
const nameOf = (test: TestCase) => test.titlePath().slice(2).join(' › ');

function explain({ stack, message, value }: TestError) {
  const lines = (stack ?? message ?? value ?? '').split('\n');
  return lines.filter((line) => !/^\s+at .*(node_modules|node:)/.test(line)).join('\n');
}

/** A line for each journey, and at the end those that failed or needed a second try. */
export default class JourneyReporter implements Reporter {
  #tests: TestCase[] = [];

  onBegin(_: unknown, suite: Suite) {
    this.#tests = suite.allTests();
  }

  onError(error: TestError) {
    console.log(explain(error));
  }

  /**
   * Runs for each try, so a repeated journey gets several lines.
   */
  onTestEnd(test: TestCase, { status, duration, errors, stdout, stderr }: TestResult) {
    if (status === 'skipped') return;
    console.log(`${status === 'passed' ? '✔' : '✖'} ${nameOf(test)} (${(duration / 1000).toFixed(1)} s)`);
    const details = [...errors.map(explain), [...stdout, ...stderr].join('').trimEnd()].filter(Boolean);
    for (const detail of details) console.log(detail.replace(/^/gm, '    '));
  }

  onEnd() {
    const named = (...outcomes: string[]) =>
      this.#tests.filter((test) => outcomes.includes(test.outcome())).map(nameOf);
    const [unsteady, failed] = [named('flaky'), named('unexpected')];
    for (const name of unsteady) console.log(`Passed only at the second try: ${name}`);
    for (const name of failed) console.log(`Failed: ${name}`);

    // A journey that passed at the second try counts as passed and is also listed as unsteady.
    const passed = named('expected', 'flaky').length;
    const file = process.env.JOURNEY_REPORT;
    if (file) writeFileSync(file, JSON.stringify({ passed, failed: this.#tests.length - passed, unsteady }));
  }
}
