import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useJourneyGate } from '../../common/purchase/ApplicationGateProvider';
import { PurchaseFrame } from '../../common/purchase/PurchaseFrame';
import { useLateRefusal } from '../../common/purchase/useLateRefusal';
import { usePolicyPurchase } from '../../common/purchase/usePolicyPurchase';
import { applyForTravel } from '../confirmation/applyForTravel';
import { ConfirmTravelPolicyDrawer } from '../confirmation/ConfirmTravelPolicyDrawer';
import { useTravelQuote } from '../quote/useTravelQuote';
import { CtaFooterWithQuoteUi } from './CtaFooterWithQuoteUi';
import type { StepOptions } from './usePropsForCurrentStep';
import '../texts';

type Props = Pick<StepOptions, 'step'> & { children: ReactNode };

/** A step above the price. The confirmation opens over whichever step is the last for this kind of cover. */
export function TravelStepPage({ step, children }: Props) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  const footer = useComponentLayout();
  const confirmation = useIsVisible();
  const pricing = useTravelQuote();
  const purchase = usePolicyPurchase(applyForTravel, {
    hideConfirmation: confirmation.hide,
    onPriceChanged: pricing.refetch,
  });
  useLateRefusal(useJourneyGate(), confirmation, purchase.submission);

  return (
    <PurchaseFrame purchase={purchase} onLeave={leaveFlow}>
      <GroundPage title={t('insurance.travel.productDetail.name')}>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: footer.height + Spacings.L }]}>
          {children}
        </ScrollView>
        <CtaFooterWithQuoteUi
          step={step}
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
