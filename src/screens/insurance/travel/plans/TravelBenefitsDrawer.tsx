/*
 * Lists the benefits of one plan in a drawer, with a toggle to look at the others. The plan on
 * show is the drawer's own state and starts from the `plan` prop. A tap on the toggle changes that
 * state alone, and the rows follow from it on the next render.
 */
import { StyleSheet } from 'react-native';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ORDERED_PLAN_TIERS, type Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { InsuranceTextToggle, InsuranceTextToggleOption } from '../InsuranceTextToggleOption';
import { getTravelBenefits } from './travelBenefits';
import './texts';

/**
 * `plan` is the customer's choice; the drawer has no callback to change it, just one to close.
 */
type Props = { isVisible: boolean; plan: Plan; onDismiss: () => void };

/** Opens on `plan`. Looking at another one does not choose it. */
export function TravelBenefitsDrawer({ isVisible, plan, onDismiss }: Props) {
  const t = useTranslation();
  const [shown, setShown] = useFreshOnOpening(isVisible, plan);
  // Taken from `shown`, not `plan`, so that the rows match the selected toggle option. All
  // benefits appear here, while a plan card cuts the same list short: with B1 on show, the row for
  // lost documents has a limit of 2000, which its card leaves out.
  const rows = getTravelBenefits(shown, t).map(({ label, limit }) => ({
    keyTitle: label,
    value: limit,
    dynamicFlex: { key: 3, value: 2 },
  }));

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('insurance.travel.benefits.title')}
      onDismiss={onDismiss}
      contentContainerStyle={styles.body}
    >
      <InsuranceTextToggle aria-label={t('insurance.travel.benefits.title')}>
        {ORDERED_PLAN_TIERS.map((tier) => (
          <InsuranceTextToggleOption
            key={tier}
            label={t(`insurance.travel.planName.${TIER_NAMES[tier]}`)}
            isSelected={tier === shown}
            onPress={() => setShown(tier)}
          />
        ))}
      </InsuranceTextToggle>
      <KeyValueItems keyValues={rows} hasMargin={false} />
      <Text type="Label2LightGrey700">{t('insurance.travel.planSelectModule.subtitle')}</Text>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L, gap: Spacings.SM } });
