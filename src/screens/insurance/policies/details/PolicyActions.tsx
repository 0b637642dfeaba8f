/*
 * Builds the list of things a customer can do with a policy and draws it as tappable rows. Status,
 * claimability, payment data and the caller's extras each decide whether a row is added, and the
 * order of those steps is the order on screen. Some rows navigate away; two open drawers rendered
 * next to the list, through visibility state kept here.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  FAILED_OR_REJECTED_STATUSES,
  filterActivePolicies,
  hasStatusIn,
  InsuranceProduct,
} from '#/domain/insurance/insuranceConstants';
import { PolicyRowContainer } from '../../hub/rows/PolicyRowContainer';
import { DividedList } from '../page/DividedList';
import type { PolicyDetailsFragment } from '../policies.generated';
import { type Benefit, BenefitsDrawer } from './BenefitsDrawer';
import { MonthlyPremiumDrawer } from './MonthlyPremiumDrawer';

/**
 * The title also serves as the row's key, so no two actions for one policy may share it.
 */
export type PolicyAction = { icon: KivIconName; title: string; onPress: () => void };

type Props = {
  policy: PolicyDetailsFragment;
  /** What the policy pays for, where no page of its own says it. */
  benefits?: readonly Benefit[];
  /**
   * Rows of the calling screen, placed after the cover row and before the payment rows.
   */
  productActions?: readonly PolicyAction[];
};

export function PolicyActions({ policy, benefits = [], productActions = [] }: Props) {
  const t = useTranslation();
  const schedule = useIsVisible();
  const cover = useIsVisible();
  const { policyId, productId, planId } = policy;
  const isActive = filterActivePolicies(policy);
  // Cover is worth showing while the policy is active, and also after that for as long as a claim
  // can be made. An expired but claimable home policy thus keeps its cover row, though it loses
  // the emergency card.
  const hasCover = isActive || policy.isClaimable;
  // Whoever was taken to hospital on their trip still needs help when its last day has passed.
  const hasHelp = productId === InsuranceProduct.TRAVEL ? hasCover : isActive;

  const actions: PolicyAction[] = [];
  if (hasHelp && productId !== InsuranceProduct.LIFE) {
    actions.push({
      icon: 'headset',
      title: t('insurance.policyDetails.emergencyCard'),
      onPress: () => NavigationService.navigateWithParams(Routes.InsuranceEmergencyCardScreen, { policyId, productId }),
    });
  }
  // Without benefits the drawer would have nothing to list, so no row leads to it.
  if (hasCover && benefits.length > 0) {
    actions.push({ icon: 'insurance', title: t('insurance.policyDetails.whatIsCovered'), onPress: cover.show });
  }
  actions.push(...productActions);
  // A single payment needs no schedule, and neither does a policy that failed or was rejected.
  // hasStatusIn takes the statuses first and returns the test for the policy.
  if (policy.paymentFrequency !== 'ONCE' && !hasStatusIn(FAILED_OR_REJECTED_STATUSES)(policy)) {
    actions.push({ icon: 'date', title: t('insurance.policyDetails.schedule.title'), onPress: schedule.show });
  }
  // The payment method can be changed only while another payment is to come. A grace end date
  // marks that payment as overdue for the next screen.
  if (policy.nextPayment) {
    actions.push({
      icon: 'wallet',
      title: t('insurance.policyDetails.changePayment'),
      onPress: () =>
        NavigationService.navigateWithParams(Routes.InsuranceChangePaymentSelectionScreen, {
          productId,
          planId,
          policyId,
          isOverdue: Boolean(policy.graceEndDate),
        }),
    });
  }
  // Dropping the drawers here loses nothing, since only rows can open them.
  if (actions.length === 0) return null;

  return (
    <Module moduleBodyStyle={styles.body}>
      <DividedList items={actions} keyOf={({ title }) => title}>
        {({ icon, title, onPress }) => (
          <PolicyRowContainer handleOnPress={onPress}>
            <Icon name={icon} size={Spacings.L} color={Colors.Primary.blue} />
            <View style={styles.title}>
              <Text type="Label1MediumBlack">{title}</Text>
            </View>
            <Icon name="chevronForward" size={Spacings.M} />
          </PolicyRowContainer>
        )}
      </DividedList>
      <BenefitsDrawer benefits={benefits} isVisible={cover.isVisible} onDismiss={cover.hide} />
      <MonthlyPremiumDrawer policyId={policyId} isVisible={schedule.isVisible} onDismiss={schedule.hide} />
    </Module>
  );
}

const styles = StyleSheet.create({
  body: { paddingVertical: Spacings.M },
  title: { flex: 1, paddingVertical: Spacings.XS },
});
