/** An entry that is a list of steps counts as one position. Nothing for a step that is not in the order. */
export function getDeepProgress<Step extends string>(
  step: Step | undefined,
  order: readonly (Step | readonly Step[])[],
) {
  const index = order.findIndex((entry) => [entry].flat().some((candidate) => candidate === step));
  return index < 0 ? undefined : (index + 1) / order.length;
}

export const getProgress = <Step extends string>(step: Step | undefined, order: readonly Step[]): number =>
  getDeepProgress(step, order) ?? 0;
