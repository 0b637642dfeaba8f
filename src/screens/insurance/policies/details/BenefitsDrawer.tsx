import './texts';
import { StyleSheet } from 'react-native';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export type Benefit = { label: string; limit?: string; description?: string };

type Props = { benefits: readonly Benefit[]; isVisible: boolean; onDismiss: () => void };

export function BenefitsDrawer({ benefits, ...drawer }: Props) {
  const t = useTranslation();
  const rows = benefits.map(({ label, limit, description }) => ({
    keyTitle: label,
    value: limit,
    dynamicFlex: { key: 3, value: 2 },
    bottomComponent: description && (
      <Text type="Label2LightGrey700" mb="S">
        {description}
      </Text>
    ),
  }));
  return (
    <ScrollViewDrawer
      {...drawer}
      title={t('insurance.policyDetails.whatIsCovered')}
      contentContainerStyle={styles.body}
    >
      <KeyValueItems keyValues={rows} hasMargin={false} />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L } });
