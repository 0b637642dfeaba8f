let isReached = true;

/** After each request: whether anybody has answered. Without a connection, nobody will. */
export function noteReach(hasAnswered: boolean): void {
  isReached = hasAnswered;
}

/** Whether the last request found nobody. What has just failed without a reason then failed for that one. */
export const isOutOfReach = (): boolean => !isReached;
