/** The browser promises up to 50 ms, but no more than a frame's 16 while anything moves. */
const STILL = 40;

/** What browsers count for a file that the server only confirms. A new one counts as this and its own size. */
const CONFIRMED = 300;

const isNew = (url: string) =>
  performance
    .getEntriesByName(url)
    .some((entry) => entry instanceof PerformanceResourceTiming && entry.transferSize > CONFIRMED);

function whenStill(act: () => void) {
  globalThis.requestIdleCallback?.((deadline) => {
    if (deadline.timeRemaining() > STILL) act();
    else whenStill(act);
  });
}

/**
 * Browsers on Chromium store a script's compiled form when it runs for the second time. That would be at the next start,
 * which would compile everything again and then wait for the storing. So the scripts of a version that is new here run
 * once more now, one by one while nothing moves on screen. They only name modules, and those that are there stay as
 * they are.
 */
export function keepCompiled(): void {
  const scripts = [...document.querySelectorAll<HTMLScriptElement>('script[src*="/web/index-"]')];
  const files = scripts.map(({ src }) => src).filter(isNew);

  function runNext() {
    const src = files.shift();
    if (src)
      whenStill(() => document.head.append(Object.assign(document.createElement('script'), { src, onload: runNext })));
  }
  runNext();
}
