/** On a phone no press takes the focus from a field before it has ended. */
export const afterPress = (work: () => void): void => work();

export function endWait(): void {}
