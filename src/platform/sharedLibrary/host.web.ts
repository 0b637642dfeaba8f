/** A page has no say in who records it. */
export async function setScreenCaptureBlocked(_isBlocked: boolean): Promise<void> {}

/** Screen readers and the choice of Chinese glyphs go by this. */
export function announceLanguage(locale: string): void {
  document.documentElement.lang = locale;
}
