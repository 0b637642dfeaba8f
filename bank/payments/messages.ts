/** On one line: others would carry the sender’s words away from the label that says whose they are. */
export const toMessage = (text: string | null | undefined): string | undefined =>
  text?.replace(/\s+/g, ' ').trim() || undefined;

/** Messages carry none: the payee would read it under the bank's name. */
export const hasLink = (message: string | null | undefined): boolean => /\b(https?:\/\/|www\.)\S/i.test(message ?? '');
