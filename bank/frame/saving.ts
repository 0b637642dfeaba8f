const SHORTEST_WAIT_MS = 500;
/** What a killed process can lose. */
const LONGEST_WAIT_MS = 1000;
/** Looking for all changes takes longer as the history grows: between these two, at most this part of the time. */
const SHARE_OF_TIME = 1 / 20;

/** Changes are written a moment later and together, and at the latest when the process ends. */
export function createSaving(write: (isOrder: boolean) => void) {
  let timer: NodeJS.Timeout | undefined;
  let waitMs = SHORTEST_WAIT_MS;
  let hasEnded = false;
  let hasFailed = false;

  function writeNow() {
    clearTimeout(timer);
    timer = undefined;
    const start = performance.now();
    write(false);
    hasFailed = false;
    const wantedMs = (performance.now() - start) / SHARE_OF_TIME;
    waitMs = Math.min(Math.max(SHORTEST_WAIT_MS, wantedMs), LONGEST_WAIT_MS);
  }

  /** Nobody waits for this one. A full disk must not end the bank, which tries again until there is room. */
  function writeLater() {
    try {
      writeNow();
    } catch (error) {
      if (!hasFailed) console.error('[bank] The last changes could not be saved yet.', error);
      hasFailed = true;
      soon();
    }
  }

  function soon() {
    if (!hasEnded) timer ??= setTimeout(writeLater, waitMs).unref();
  }

  process.on('exit', writeNow);

  return {
    soon,
    /** What an order has changed; whatever else has is still written a moment later. */
    now() {
      soon();
      write(true);
    },
    /** Writes what is left, also what nobody announced. */
    end() {
      hasEnded = true;
      process.off('exit', writeNow);
      writeNow();
    },
  };
}
