/*
 * Draws the leading module of a policy: product and plan with a status pill, then the key facts,
 * then the policy number. Payments and remaining details sit behind "view more". The calling
 * screen supplies the plan name, its own facts and any further rows; the rest is derived here from
 * the policy, so the products share one layout.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { formatDateRange } from '#/components/dates/formatDateRange';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KeyItemHeader } from '../../common/KeyItemHeader';
import { useGetPolicyListItemProps } from '../../hub/rows/getPolicyListItemProps';
import { InsurancePolicyPill } from '../../hub/rows/InsurancePolicyPill';
import { ProductLines } from '../../hub/rows/ProductLines';
import { CopyableValue } from '../page/CopyableValue';
import { KeyValueRows } from '../page/KeyValueRows';
import { ViewMore } from '../page/ViewMore';
import type { PolicyDetailsFragment } from '../policies.generated';
import { useInsurancePolicyDetailsKeyValues } from './useInsurancePolicyDetailsKeyValues';

/**
 * The label is used as the React key where facts are listed, so it must differ between the facts
 * of one policy.
 */
export type PolicyFact = { icon: KivIconName; label: string; value: string };

type Props = {
  policy: PolicyDetailsFragment;
  planName: string;
  /**
   * The period of cover is added after these for every product, so callers shouldn't pass it. An
   * empty list is fine and leaves the period as the only fact.
   */
  facts: readonly PolicyFact[];
  /** What the product adds to the rows behind "view more". */
  furtherRows?: readonly KeyValueProps[];
};

/**
 * The text column takes the width left by the icon, which lets a long address or list of names
 * wrap.
 */
function Fact({ icon, label, value }: PolicyFact) {
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={Spacings.ML} color={Colors.Primary.blue} />
      <View style={styles.texts}>
        <Text type="Label2LightGrey700">{label}</Text>
        <Text type="Label1MediumBlack">{value}</Text>
      </View>
    </View>
  );
}

export function PolicyMainModule({ policy, planName, facts, furtherRows = [] }: Props) {
  const t = useTranslation();
  const { title, icon } = useGetPolicyListItemProps(policy.productId);
  // The rows come in two groups because each goes under its own heading. Those of the product are
  // put before the general policy rows, so home's occupancy comes first under "Details".
  const { premiumRows, policyRows } = useInsurancePolicyDetailsKeyValues(policy);
  // The locale is read by a hook inside the argument list, so this line must run on every render
  // and can't move behind a condition.
  const period = formatDateRange(policy.coverageStartDate, policy.coverageEndDate, useLocale());

  return (
    <Module>
      <View style={styles.heading}>
        <ProductLines icon={icon} title={title} lines={[planName]} />
        <InsurancePolicyPill {...policy} />
      </View>
      <View style={styles.facts}>
        {facts.map((fact) => (
          <Fact key={fact.label} {...fact} />
        ))}
        <Fact icon="date" label={t('insurance.policyDetails.period')} value={period} />
      </View>
      <Divider my="M" />
      <CopyableValue label={t('insurance.policyDetails.mainModule.policyNumber')} value={policy.policyId} />
      <ViewMore>
        <KeyItemHeader title={t('insurance.policyDetails.payments')} />
        <KeyValueRows rows={premiumRows} />
        <KeyItemHeader title={t('insurance.policyDetails.about')} />
        <KeyValueRows rows={[...furtherRows, ...policyRows]} />
      </ViewMore>
    </Module>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  facts: { gap: Spacings.SM, marginTop: Spacings.ML },
  fact: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  texts: { flex: 1 },
});
