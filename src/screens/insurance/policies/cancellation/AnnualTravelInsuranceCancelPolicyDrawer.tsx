/*
 * Explains in a drawer what cancelling an annual travel policy does. The start of cover and the
 * next payment are compared with today's date in Hong Kong to find one effect, which selects the
 * closing text and decides whether the steps appear. The cancellation itself is handled through
 * useCancelDrawerProps, which supplies the drawer's props.
 */
import '#/domain/activities/detail/texts';
import './texts';
import '../details/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import type { KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { createTextRules } from '#/designKit/markdown/createTextRules';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getPolicyListPlanName } from '../../hub/rows/getPolicyListPlanName';
import { CopyableValue } from '../page/CopyableValue';
import { KeyValueRows } from '../page/KeyValueRows';
import type { PolicyDetailsFragment } from '../policies.generated';
import { useCancelDrawerProps } from './useCancelDrawerProps';
import type { PolicyCancellation } from './usePolicyCancellation';

const INSURER_EMAIL = 'travel@ostrel.example';
/**
 * The numbers are also the ends of the text keys, so a third step needs a text of its own. The
 * const assertion keeps them as literals, from which the exact keys can be built.
 */
const STEPS = [1, 2] as const;

/**
 * Created once and shared by the steps and the closing text, so rendering again does not build new
 * rules.
 */
const rules = createTextRules('Label1LightBlack', 'Label1BoldBlack');

/**
 * Calls useTranslation, so it must run on every render like other hooks.
 */
function useTravelCancellationKeyValueItems(policyNumber: string, planName: string): KeyValueProps[] {
  const t = useTranslation();
  return [
    { keyTitle: t('insurance.common.planName'), value: planName, multipleLines: true },
    {
      keyTitle: t('insurance.travel.confirmPolicyDrawer.key.tripType'),
      value: t('insurance.travel.confirmPolicyDrawer.value.annualPlan'),
      multipleLines: true,
    },
    { keyTitle: t('insurance.policyDetails.mainModule.policyNumber'), value: policyNumber },
  ];
}

type Props = { policy: PolicyDetailsFragment; cancellation: PolicyCancellation };

export function AnnualTravelInsuranceCancelPolicyDrawer({ policy, cancellation }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { policyId, productId, planId, isCancellable, coverageStartDate, coverageEndDate, nextPayment } = policy;
  const rows = useTravelCancellationKeyValueItems(policyId, getPolicyListPlanName(productId, planId, t));
  // The policy's dates are written year first, as in 2027-01-02, so comparing them as strings
  // follows the calendar.
  const today = useHongKongToday();
  // Nothing has been paid for this year, so there is nothing to refund either. Its premium is taken in the morning.
  const withinCover = nextPayment && nextPayment.date <= today ? 'overdue' : 'stopRenewal';
  // Cover that has not begun takes precedence over the payment. On 2027-01-02, a start on
  // 2027-01-03 gives 'notBegun' whatever the payment date. For cover already begun, a payment
  // dated 2027-01-02 gives 'overdue', since today counts, while a later one or none gives
  // 'stopRenewal'.
  const effect = coverageStartDate > today ? 'notBegun' : withinCover;

  // A policy that cannot be cancelled reads 'runsOut' as its closing text, whatever the effect.
  // The date and the refund are passed for every variant, so a text can use either; a refund of
  // 1681.68 appears as 1,681.68 HKD.
  return (
    <ScrollViewDrawer {...useCancelDrawerProps(cancellation, isCancellable)} contentContainerStyle={styles.parts}>
      <KeyValueRows rows={rows} />
      <Divider />
      {effect !== 'overdue' && (
        <>
          <Text type="Label1BoldBlack">{t('insurance.cancelPolicy.travel.stepsTitle')}</Text>
          {STEPS.map((step) => (
            <View key={step} style={styles.step}>
              <Text type="Label1BoldBlack">{`${step}.`}</Text>
              <View style={styles.stepText}>
                <Markdown rules={rules} mergeStyle={false}>
                  {t(`insurance.cancelPolicy.travel.step.${step}`)}
                </Markdown>
              </View>
            </View>
          ))}
          <CopyableValue label={t('insurance.cancelPolicy.travel.email')} value={INSURER_EMAIL} />
        </>
      )}
      <View style={styles.description}>
        <Markdown rules={rules} mergeStyle={false}>
          {t(`insurance.cancelPolicy.travel.${isCancellable ? effect : 'runsOut'}`, {
            date: formatStatementDate(coverageEndDate, dates),
            refund: inHkd(policy.refundWhenCancelled),
          })}
        </Markdown>
      </View>
    </ScrollViewDrawer>
  );
}

/**
 * The flex on stepText keeps a long step within the row, so that it wraps beside its number.
 */
const styles = StyleSheet.create({
  parts: { gap: Spacings.SM, paddingHorizontal: Spacings.L },
  step: { flexDirection: 'row', gap: Spacings.S },
  stepText: { flex: 1 },
  description: {
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
});
