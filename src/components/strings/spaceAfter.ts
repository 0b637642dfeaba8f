/** Between two sentences. A Chinese full stop brings its own space. */
export const spaceAfter = (sentence: string): string => (/[。！？]$/.test(sentence) ? sentence : `${sentence} `);
