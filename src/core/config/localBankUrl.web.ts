/** The local bank serves the page, so one build works on any port. */
export const localBankUrl = window.location.origin;
