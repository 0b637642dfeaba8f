import type { Locator, Page } from '@playwright/test';

type Name = string | RegExp;

/** The button of exactly this name. */
export const button = (within: Page | Locator, name: Name) => within.getByRole('button', { name, exact: true });

/** Presses the one button that has this in its name. */
export const press = (page: Page, name: Name) => page.getByRole('button', { name }).click();

export const see = (page: Page, text: Name) => page.getByText(text).filter({ visible: true }).first().waitFor();

/** Taps beside what is open over the screen, as soon as it takes taps. */
export const tapBeside = (page: Page, x: number, y: number) =>
  page.getByTestId('KRVModalBackdrop').last().click({ position: { x, y } });
