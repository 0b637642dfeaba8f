/** The phrases of a text that stand in square brackets, without them. */
export const getStrArray = (text: string) => [...text.matchAll(/\[(.*?)\]/g)].map(([, phrase = '']) => phrase);
