/*
 * Defines the amounts, step props and labels of the net-assets slider. The amounts are built once,
 * and both the step props and the label lookup use that same list, so positions and amounts stay
 * matched.
 */
import { addCommas } from '#/components/numbers/decimalText';
import {
  generateSliderProjectedValues,
  getProjectedValueFromSliderValue,
  getSliderStepPropsWithProjectedValues,
} from '#/components/slider/projectedValues';
import { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';

export const TOTAL_NET_ASSET_CURRENCY = InvestmentCurrency.Hkd;
export const loggerContext = { squad: Squad.MF, journey: Journey.MF_RISK_ASSESSMENT };

const LEAST = 50_000;
const MOST = 500_000;

/**
 * Steps are 10,000 below 100,000 and 50,000 from there on.
 */
export const SLIDER_AMOUNTS = generateSliderProjectedValues({
  min: LEAST,
  max: MOST,
  stepConfigs: [
    { min: LEAST, max: 99_000, step: 10_000 },
    { min: 100_000, max: MOST, step: 50_000 },
  ],
  loggerContext,
});
export const SLIDER_STEPS_PROPS = getSliderStepPropsWithProjectedValues(SLIDER_AMOUNTS);

/** The ends stand for all that lies beyond them. */
export function labelNetAssets(amount: number): string {
  // 50,000 itself gives "<50,000", and 500,000 gives "500,000+"; 150,000 in between is shown
  // plainly.
  if (amount <= LEAST) return `<${addCommas(LEAST)}`;
  return amount >= MOST ? `${addCommas(MOST)}+` : addCommas(amount);
}

export const sliderLabelExtractor = (position: number): string =>
  labelNetAssets(getProjectedValueFromSliderValue(position, SLIDER_AMOUNTS, loggerContext));
