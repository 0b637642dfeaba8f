/**
 * Defines the pages of the US trading activation flow, which page each may lead to, and how far
 * along the progress bar each one stands. The flags in the step table decide which pages count
 * towards progress.
 */
export const ActivateUsTradingScreen = {
  OVERVIEW: 'OVERVIEW',
  CONFIRMATION: 'CONFIRMATION',
  SUCCESS: 'SUCCESS',
} as const;
export type ActivateUsTradingScreen = (typeof ActivateUsTradingScreen)[keyof typeof ActivateUsTradingScreen];

type Step = {
  type: ActivateUsTradingScreen;
  isExcludedFromProgressBar: boolean;
  hideHeader: boolean;
  destinations: readonly ActivateUsTradingScreen[];
};

const { OVERVIEW, CONFIRMATION, SUCCESS } = ActivateUsTradingScreen;

export const ActivateUsTradingStep: Record<ActivateUsTradingScreen, Step> = {
  OVERVIEW: { type: OVERVIEW, isExcludedFromProgressBar: false, hideHeader: false, destinations: [CONFIRMATION] },
  CONFIRMATION: { type: CONFIRMATION, isExcludedFromProgressBar: false, hideHeader: false, destinations: [SUCCESS] },
  SUCCESS: { type: SUCCESS, isExcludedFromProgressBar: true, hideHeader: true, destinations: [] },
};

const counted = Object.values(ActivateUsTradingStep).filter((step) => !step.isExcludedFromProgressBar);

/**
 * Two steps are counted, so OVERVIEW gives 1/2 and CONFIRMATION 2/2. SUCCESS is not among them:
 * findIndex returns -1 and the result is 0.
 */
export const getStepProgress = (page: ActivateUsTradingScreen) =>
  (counted.findIndex(({ type }) => type === page) + 1) / counted.length;
