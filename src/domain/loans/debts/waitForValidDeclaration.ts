const INTERVAL = 5000;
const TIME_OUT = 20_000;

/** Asks every five seconds, for twenty. A reading that fails counts as "not yet". False: the time ran out. */
export function waitForValidDeclaration(readIsValid: () => Promise<boolean>, signal: AbortSignal): Promise<boolean> {
  return new Promise((resolve) => {
    function end(isValid: boolean) {
      clearInterval(polling);
      clearTimeout(timeOut);
      resolve(isValid);
    }
    const timeOut = setTimeout(() => end(false), TIME_OUT);
    const polling = setInterval(async () => {
      if (await readIsValid().catch(() => false)) end(true);
    }, INTERVAL);
    if (signal.aborted) end(false);
    signal.addEventListener('abort', () => end(false));
  });
}
