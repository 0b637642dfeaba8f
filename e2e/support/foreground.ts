import type { Page } from '@playwright/test';

/** Sends the app to the background, or brings it back. */
export const setInForeground = (page: Page, isInFront: boolean) =>
  page.evaluate(
    (value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isInFront ? 'visible' : 'hidden',
  );

export async function leaveAndReturn(page: Page) {
  await setInForeground(page, false);
  await setInForeground(page, true);
}
