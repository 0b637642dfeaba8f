/*
 * Wraps the plan cards, carousels and comparison sheet so that each can be drawn with no props.
 * Sample plans come from samplePlans or from a product hook, while the chosen plan or state lives
 * in the wrapper and goes down as a prop. A pick comes back through the setter and redraws the
 * component, so the components can be tried as controlled ones.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { HomePlanId, Plan } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import { PersonalAccidentButtonGroup } from '#/screens/insurance/accident/plans/AccidentPlanComparison';
import { PersonalAccidentInsurancePlanCarousel } from '#/screens/insurance/accident/plans/PersonalAccidentInsurancePlanCarousel';
import { useHomeInsurancePlanCard } from '#/screens/insurance/home/product/useHomeInsurancePlanCard';
import { InsurancePlanCard } from '#/screens/insurance/plans/card/InsurancePlanCard';
import { PlanCompareBottomSheet } from '#/screens/insurance/plans/compare/PlanCompareBottomSheet';
import { PlanSelectCarousel } from '#/screens/insurance/plans/select/PlanSelectCarousel';
import { PlanSelectItem } from '#/screens/insurance/plans/select/PlanSelectItem';
import { KeyPicker } from '../KeyPicker';
import { mockPlanSelectCarouselItems, mockPlanSelectItemProps, sampleMarkdown } from './samplePlans';

/**
 * The sample props carry a status of their own, so status must come after the spread; put before
 * it, the picker would have no effect.
 */
export function PlanSelectItemDemo() {
  const [status, setStatus] = useState<PlanSelectState>(PlanSelectState.CURRENT);
  return (
    <View style={styles.panel}>
      <KeyPicker title="PlanSelectModule State" source={PlanSelectState} onPick={setStatus} />
      <PlanSelectItem {...mockPlanSelectItemProps} status={status} />
    </View>
  );
}

/**
 * The hook supplies the card's contents for one fixed plan and price. As above, the picked status
 * follows the spread so that it wins over any status among them.
 */
export function InsurancePlanCardDemo() {
  const [status, setStatus] = useState<PlanSelectState>(PlanSelectState.CURRENT);
  const card = useHomeInsurancePlanCard({ planId: HomePlanId.H1, price: '120' });
  return (
    <>
      <KeyPicker title="InsurancePlanCard State" source={PlanSelectState} onPick={setStatus} />
      <InsurancePlanCard {...card} status={status} />
    </>
  );
}

/**
 * B2 is the second of the three sample items, so the carousel starts with a neighbour on both
 * sides. The negative margin of the wrapper widens it by Spacings.L at each edge, beyond the space
 * its parent gives it.
 */
export function PlanSelectCarouselDemo() {
  const [plan, setPlan] = useState<Plan>(Plan.B2);
  return (
    <View style={styles.fullWidth}>
      <PlanSelectCarousel
        aria-label="Plan"
        planSelectItems={mockPlanSelectCarouselItems}
        selectedValue={plan}
        onSelect={setPlan}
      />
    </View>
  );
}

const PRICES = [
  { tier: Plan.B1, price: 0 },
  { tier: Plan.B2, price: 60 },
  { tier: Plan.B3, price: 100 },
];

/**
 * No plan is chosen until the first pick. The choice is kept here and not in the sheet, so it is
 * still there when the sheet is opened again.
 */
export function PlanDetailsBottomSheetDemo() {
  const sheet = useIsVisible();
  const [plan, setPlan] = useState<Plan>();

  // Picking closes the sheet at once; both updates come from one press, so React can apply them in
  // one render.
  function choose(picked: Plan) {
    sheet.hide();
    setPlan(picked);
  }

  return (
    <>
      <Button label="Open" onPress={sheet.show} />
      <PlanCompareBottomSheet
        isVisible={sheet.isVisible}
        title="Compare plans"
        onDismiss={sheet.hide}
        markdownString={sampleMarkdown}
        topSection={<PersonalAccidentButtonGroup currentPlan={plan} plans={PRICES} onSelect={choose} />}
      />
    </>
  );
}

export function PersonalAccidentInsurancePlanCarouselDemo() {
  const [plan, setPlan] = useState<Plan>(Plan.B2);
  return <PersonalAccidentInsurancePlanCarousel selectedPlanId={plan} setSelectedPlanId={setPlan} />;
}

const styles = StyleSheet.create({
  panel: {
    gap: Spacings.M,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  fullWidth: { marginHorizontal: -Spacings.L },
});
