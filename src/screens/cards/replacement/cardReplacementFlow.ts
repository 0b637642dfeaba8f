import { Directions } from '#/components/flowController/Directions';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { CardReplacementSteps } from '#/domain/cards/cardReplacement';

type Step = CardReplacementSteps;
type Flow = Partial<Record<Step, { OK?: Step; BACK?: Step }>>;
type Positions = Partial<Record<Step, number>> & { SUCCESS: number };

/** The card page and the name page lead on by the fee, not by this table. */
const FLOW_V1: Flow = {
  REPLACEMENT_REASONS: { OK: 'NAME_CHANGE' },
  NAME_CHANGE: { BACK: 'REPLACEMENT_REASONS' },
  INFO_REPLACEMENT_COST: { OK: 'ADDRESS', BACK: 'NAME_CHANGE' },
  AUTOMATIC_WAIVER: { OK: 'ADDRESS', BACK: 'NAME_CHANGE' },
  INSUFFICIENT_BALANCE: { BACK: 'NAME_CHANGE' },
  ADDRESS: { OK: 'WALLET_REBIND', BACK: 'NAME_CHANGE' },
  WALLET_REBIND: { OK: 'CONFIRMATION', BACK: 'ADDRESS' },
  CONFIRMATION: { OK: 'SUCCESS', BACK: 'WALLET_REBIND' },
};

const FLOW_V2: Flow = {
  ...FLOW_V1,
  REPLACEMENT_REASONS: { OK: 'CARD_SELECTION' },
  CARD_SELECTION: { BACK: 'REPLACEMENT_REASONS' },
  NAME_CHANGE: { BACK: 'CARD_SELECTION' },
  INSUFFICIENT_BALANCE: { BACK: 'CARD_SELECTION' },
};

const positionsFrom = (name: number): Positions => ({
  REPLACEMENT_REASONS: 1,
  IN_PROGRESS: 1,
  IRRECOVERABLE_ERROR: 1,
  NAME_CHANGE: name,
  INFO_REPLACEMENT_COST: name + 1,
  AUTOMATIC_WAIVER: name + 1,
  INSUFFICIENT_BALANCE: name + 1,
  ADDRESS: name + 2,
  WALLET_REBIND: name + 3,
  CONFIRMATION: name + 3,
  INTERRUPTION: name + 3.5,
  SUCCESS: name + 4,
});

const CARD_REPLACEMENT_STEPS_POSITION_V1 = positionsFrom(2);
const CARD_REPLACEMENT_STEPS_POSITION_V2: Positions = { ...positionsFrom(3), CARD_SELECTION: 2 };

export const getCardReplacementFlow = (isV2: boolean) => (isV2 ? FLOW_V2 : FLOW_V1);

export const getCardReplacementStepsPosition = (isV2: boolean) =>
  isV2 ? CARD_REPLACEMENT_STEPS_POSITION_V2 : CARD_REPLACEMENT_STEPS_POSITION_V1;

export const checkIsValidStep = (positions: Positions, step: Step) => positions[step] !== undefined;

export function assertCardReplacementStep(positions: Positions, step: Step): void {
  if (!checkIsValidStep(positions, step)) throw new Error(`The card replacement has no step ${step}`);
}

export const logStepFailure = (message: string, error: unknown) =>
  Logger.error(`${message} in card replacement`, { error }, { squad: Squad.CARDS, journey: Journey.GET_CARD });

const directionBy =
  (positions: Positions) =>
  (from: Step, to: Step): Directions => {
    try {
      assertCardReplacementStep(positions, from);
      assertCardReplacementStep(positions, to);
    } catch (error) {
      logStepFailure(`Failed to get direction for the transition from ${from} -> ${to}`, error);
      return Directions.LEFT;
    }
    return (positions[from] ?? 0) < (positions[to] ?? 0) ? Directions.LEFT : Directions.RIGHT;
  };

export const getDirectionV1 = directionBy(CARD_REPLACEMENT_STEPS_POSITION_V1);
export const getDirectionV2 = directionBy(CARD_REPLACEMENT_STEPS_POSITION_V2);
