/** For the bar. Nothing on the first step. */
export function progressOf<Step>(step: Step, steps: readonly Step[]): number | undefined {
  const done = steps.indexOf(step);
  return done > 0 ? done / steps.length : undefined;
}
