import '../simulator/texts';
import type { ScreenNode } from '#/components/flowController/flowGraph';

export type CreateSubAccountScreen =
  | 'SUB_ACCOUNT_SAVING_SIMULATOR_FIRST'
  | 'SUB_ACCOUNT_SAVING_SIMULATOR_SECOND'
  | 'SUB_ACCOUNT_FROM_ACCOUNT_AND_START_DATE'
  | 'SUB_ACCOUNT_NAME'
  | 'SUB_ACCOUNT_PATTERN_AND_AVATAR'
  | 'SUB_ACCOUNT_GOAL'
  | 'CONFIRMATION_MODAL'
  | 'SUB_ACCOUNT_SUMMARY'
  | 'PENDING'
  | 'ERROR';

type Step = ScreenNode<CreateSubAccountScreen>;

const step = (type: CreateSubAccountScreen, ...destinations: Step[]): Step => ({ type, destinations });
const outcome = (type: CreateSubAccountScreen): Step => ({
  type,
  isModalScreen: true,
  isExcludedFromProgressBar: true,
  hideHeader: true,
});

const CONFIRMATION: Step = {
  ...step('CONFIRMATION_MODAL', outcome('SUB_ACCOUNT_SUMMARY'), outcome('PENDING'), outcome('ERROR')),
  isModalScreen: true,
};

const TARGET = step('SUB_ACCOUNT_GOAL', CONFIRMATION);
const SIMULATOR = step(
  'SUB_ACCOUNT_SAVING_SIMULATOR_SECOND',
  step('SUB_ACCOUNT_FROM_ACCOUNT_AND_START_DATE', TARGET),
  TARGET,
);

const nameAndLook = (next: Step) => step('SUB_ACCOUNT_NAME', step('SUB_ACCOUNT_PATTERN_AND_AVATAR', next));

export const DEFAULT_FIRST_SCREEN = nameAndLook(SIMULATOR);

export const SAVING_SIMULATOR_FLOW_FIRST_SCREEN: Step = {
  ...step(
    'SUB_ACCOUNT_SAVING_SIMULATOR_FIRST',
    step('SUB_ACCOUNT_FROM_ACCOUNT_AND_START_DATE', nameAndLook(CONFIRMATION)),
  ),
  isExcludedFromProgressBar: true,
  customTitleTS: 'accounts.create.savingSimulator.title',
};
