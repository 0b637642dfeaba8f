/**
 * Turns the status history of a remittance into the steps of a progress display: those passed, the
 * present one and those still to come. The last known entry of the history decides the rest, so
 * the history has to run from oldest to newest.
 */
export const StepStatus = { Active: 'Active', Tick: 'Tick', End: 'End', Fail: 'Fail', Inactive: 'Inactive' } as const;
export type StepStatus = keyof typeof StepStatus;

const STAGES = ['PENDING', 'PROCESSING', 'IN_TRANSIT', 'COMPLETED', 'REFUNDED', 'CANCELLED', 'FAILED'] as const;
type Stage = (typeof STAGES)[number];

/** The date of a step that is still to come is an estimate. */
export type ProgressStep = { stage: Stage; status: StepStatus; date?: string };

/**
 * The order matters, as the steps ahead are cut from this list. A stage outside it ends the
 * remittance as failed.
 */
const ROUTE: readonly Stage[] = ['PENDING', 'PROCESSING', 'IN_TRANSIT', 'COMPLETED'];

export function getProgressSteps(
  history: readonly { status: string; at: string }[],
  estimatedDelivery: string,
): ProgressStep[] {
  // A status that is not among `STAGES` yields nothing, so it is dropped without a gap.
  const reached = history.flatMap(({ status, at }) =>
    STAGES.filter((stage) => stage === status).map((stage) => ({ stage, date: at })),
  );
  // `pop` also takes the entry out of `reached`, which leaves only the passed steps for the ticks.
  const last = reached.pop();
  if (!last) return [];
  const past = reached.map((step) => ({ ...step, status: StepStatus.Tick }));
  if (!ROUTE.includes(last.stage)) return [...past, { ...last, status: StepStatus.Fail }];

  // From `IN_TRANSIT`, at index 2, only `COMPLETED` is left, with the estimate as its date. From
  // `COMPLETED` nothing is left, so that step gets `End`.
  const ahead = ROUTE.slice(ROUTE.indexOf(last.stage) + 1).map((stage) => ({
    stage,
    status: StepStatus.Inactive,
    date: stage === 'COMPLETED' ? estimatedDelivery : undefined,
  }));
  return [...past, { ...last, status: ahead.length > 0 ? StepStatus.Active : StepStatus.End }, ...ahead];
}
