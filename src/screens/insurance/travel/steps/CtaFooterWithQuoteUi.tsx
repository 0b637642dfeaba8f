import type { ViewProps } from 'react-native';
import { InsuranceCtaFooter } from '../../common/productPage/InsuranceCtaFooter';
import type { TravelPricing } from '../quote/useTravelQuote';
import { AddOnPromotionSection } from './AddOnPromotionSection';
import { TravelQuoteInfoSection } from './TravelQuoteInfoSection';
import { type StepOptions, usePropsForCurrentStep } from './usePropsForCurrentStep';

type CtaFooterWithQuoteUiProps = StepOptions & Pick<ViewProps, 'onLayout'> & { pricing: TravelPricing };

/** Nobody moves on without a price. */
export function CtaFooterWithQuoteUi({ pricing, onLayout, ...options }: CtaFooterWithQuoteUiProps) {
  const button = usePropsForCurrentStep(options);
  const { quote, input, isLoading } = pricing;
  const hasPromotionLine = isLoading ? input.addOnIds.length > 0 : Boolean(quote?.totalPromotionValue);

  return (
    <InsuranceCtaFooter
      onLayout={onLayout}
      primaryBtn={{ ...button, isDisabled: button.isDisabled || !quote }}
      banner={
        hasPromotionLine && (
          <AddOnPromotionSection totalPromotionValue={quote?.totalPromotionValue ?? 0} loading={isLoading} />
        )
      }
    >
      <TravelQuoteInfoSection {...pricing} />
    </InsuranceCtaFooter>
  );
}
