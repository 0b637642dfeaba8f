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

export const SLIDER_AMOUNTS = generateSliderProjectedValues({
  min: 50_000,
  max: 500_000,
  stepConfigs: [
    { min: 50_000, max: 99_000, step: 10_000 },
    { min: 100_000, max: 500_000, step: 50_000 },
  ],
  loggerContext,
});
export const SLIDER_STEPS_PROPS = getSliderStepPropsWithProjectedValues(SLIDER_AMOUNTS);

/** The ends stand for all that lies beyond them. */
export function sliderLabelExtractor(position: number): string {
  const amount = addCommas(getProjectedValueFromSliderValue(position, SLIDER_AMOUNTS, loggerContext));
  if (position === SLIDER_STEPS_PROPS.minValue) return `<${amount}`;
  return position === SLIDER_STEPS_PROPS.maxValue ? `${amount}+` : amount;
}
