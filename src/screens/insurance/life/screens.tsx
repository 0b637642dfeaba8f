/*
 * Assembles the life cover journey: one application state is created at the stack and provided by
 * context. The footer and the drawers are siblings of the navigator, not parts of a screen, so
 * they read the same plan and quotes as the page without route parameters.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { PurchaseFrame } from '../common/purchase/PurchaseFrame';
import { showInsuranceHub } from '../common/purchase/showInsuranceHub';
import { LifeInsuranceDrawers } from './LifeInsuranceDrawers';
import { LifeInsuranceProductDetailScreen } from './LifeInsuranceProductDetailScreen';
import { LifeInsuranceQuoteInfoFooter } from './LifeInsuranceQuoteInfoFooter';
import { LifeApplicationContext, useLifeApplicationState } from './lifeApplication';

export function LifeInsuranceBuyJourneyStack() {
  // The provider is rendered below this call, so this component uses the state directly. A second
  // call elsewhere would start a separate application.
  const application = useLifeApplicationState();
  return (
    <LifeApplicationContext value={application}>
      <PurchaseFrame purchase={application.purchase} isMonthly onLeave={showInsuranceHub}>
        <FeatureStack
          name={Routes.LifeInsuranceBuyJourneyStack}
          initialRouteName={Routes.LifeInsuranceProductDetailScreen}
        />
        <LifeInsuranceQuoteInfoFooter />
        <LifeInsuranceDrawers />
      </PurchaseFrame>
    </LifeApplicationContext>
  );
}

export const screens = { LifeInsuranceBuyJourneyStack, LifeInsuranceProductDetailScreen };
