/** Bills print their numbers in groups. Equal for every way of writing the same one; a merchant gets it as it was given. */
export const toBillNumber = (given: string): string => given.replace(/[\s\p{P}]/gu, '').toUpperCase();
