/** Messages carry none: the payee would read it under the bank's name. */
export const hasLink = (message: string | null | undefined): boolean => /\b(https?:\/\/|www\.)\S/i.test(message ?? '');
