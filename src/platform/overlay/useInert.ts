/** On a phone, `aria-hidden` says it all. */
export const useInert = (_isInert: boolean): undefined => undefined;
