import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { PurchaseFrame } from '../../common/purchase/PurchaseFrame';
import { usePolicyPurchase } from '../../common/purchase/usePolicyPurchase';
import { applyForTravel } from '../confirmation/applyForTravel';
import { ConfirmTravelPolicyDrawer } from '../confirmation/ConfirmTravelPolicyDrawer';
import { useTravelQuote } from '../quote/useTravelQuote';
import { CtaFooterWithQuoteUi } from './CtaFooterWithQuoteUi';
import type { StepOptions } from './usePropsForCurrentStep';
import '../texts';

type Props = Pick<StepOptions, 'step' | 'gate'> & { children: ReactNode };

/** A step above the price. The confirmation opens over whichever step is the last for this kind of cover. */
export function TravelStepPage({ step, gate, children }: Props) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  const footer = useComponentLayout();
  const confirmation = useIsVisible();
  const pricing = useTravelQuote();
  const purchase = usePolicyPurchase(applyForTravel, {
    hideConfirmation: confirmation.hide,
    onPriceChanged: pricing.refetch,
  });

  return (
    <PurchaseFrame purchase={purchase} onLeave={leaveFlow}>
      <GroundPage title={t('insurance.travel.productDetail.name')}>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: footer.height + Spacings.L }]}>
          {children}
        </ScrollView>
        <CtaFooterWithQuoteUi
          step={step}
          gate={gate}
          pricing={pricing}
          showConfirmation={confirmation.show}
          onLayout={footer.onLayout}
        />
      </GroundPage>
      {step !== 'TravelInsuranceProductDetailScreen' && (
        <ConfirmTravelPolicyDrawer
          isVisible={confirmation.isVisible}
          pricing={pricing}
          purchase={purchase}
          onConfirm={(order) => purchase.submit(order, order.amount)}
          onCancel={confirmation.hide}
          onFinished={leaveFlow}
        />
      )}
    </PurchaseFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingTop: Spacings.S, paddingHorizontal: Spacings.L },
});
