import type { BankState, DueWork } from './domain.ts';
import { dayOf } from './time.ts';

declare module './domain.ts' {
  interface BankState {
    /** How far the bank's clock is ahead of the machine's. */
    clockOffsetMs: number;
    /** Up to when due work has been done. */
    doneUntil?: string;
  }
}

export interface Clock {
  now(): Date;
  /** The Hong Kong day, as "YYYY-MM-DD". */
  today(): string;
  /** Moves the clock on; what falls due on the way runs in order, each at its own time. */
  advance(ms: number): void;
  /** True when there was any. */
  runDueWork(): boolean;
  /** Runs `work` with the clock held at an instant, which is how seeds write the past. */
  at<T>(instant: string, work: () => T): T;
}

export function createClock(state: BankState, listDueWork: () => DueWork[]): Clock {
  let heldAt: string | null = null;

  const now = () => new Date(heldAt ?? Date.now() + state.clockOffsetMs);

  function at<T>(instant: string, work: () => T): T {
    const before = heldAt;
    heldAt = instant;
    try {
      return work();
    } finally {
      heldAt = before;
    }
  }

  function nextDueWork(): DueWork | undefined {
    const limit = now().toISOString();
    return listDueWork()
      .filter((work) => work.at <= limit)
      .sort((a, b) => a.at.localeCompare(b.at))[0];
  }

  /** What turns out to have been due before the last work was done has only come about since: the past stays as it is. */
  function momentOf(work: DueWork): string {
    const { doneUntil = '' } = state;
    const isBehind = work.at < doneUntil && doneUntil <= now().toISOString();
    return isBehind ? doneUntil : work.at;
  }

  function runDueWork() {
    const first = nextDueWork();
    for (let work = first; work; work = nextDueWork()) {
      state.doneUntil = momentOf(work);
      at(state.doneUntil, work.run);
    }
    state.doneUntil = now().toISOString();
    return first !== undefined;
  }

  return {
    now,
    today: () => dayOf(now()),
    advance(ms) {
      state.clockOffsetMs += ms;
      runDueWork();
    },
    runDueWork,
    at,
  };
}
