/** Bills print their numbers in groups; the spaces and dashes are no part of them. */
export const toBillNumber = (given: string): string => given.replace(/[\s\p{P}]/gu, '').toUpperCase();
