/** A hidden page paints nothing. */
const LONGEST_WAIT = 1000;

/** Resolves when what is being rendered now is on screen, for work that must not hold it up. */
export function afterPaint(): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, LONGEST_WAIT);
    // Navigators draw their screens a frame after they mount.
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        clearTimeout(timer);
        setTimeout(resolve);
      }),
    );
  });
}
