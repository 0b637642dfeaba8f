const SHORTEST_WAIT_MS = 500;
/** Writing grows with the history. It takes at most this part of the time, so that answers don't wait for it. */
const SHARE_OF_TIME = 1 / 20;

/** Changes are written a moment later and together, and at the latest when the process ends. */
export function createSaving(write: () => void) {
  let timer: NodeJS.Timeout | undefined;
  let waitMs = SHORTEST_WAIT_MS;
  let hasEnded = false;

  function writeNow() {
    clearTimeout(timer);
    timer = undefined;
    const start = performance.now();
    write();
    waitMs = Math.max(SHORTEST_WAIT_MS, (performance.now() - start) / SHARE_OF_TIME);
  }

  process.on('exit', writeNow);

  return {
    soon() {
      if (!hasEnded) timer ??= setTimeout(writeNow, waitMs).unref();
    },
    /** Writes what is left, also what nobody announced. */
    end() {
      hasEnded = true;
      process.off('exit', writeNow);
      writeNow();
    },
  };
}
