import '../texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';

type Props = {
  iconView: ReactNode;
  actionText: string;
  additionalView?: ReactNode;
  ctaButton: { label: string; onPress: () => void };
};

export function PersonalLoanApplicationDetailsActionCard({ iconView, actionText, additionalView, ctaButton }: Props) {
  const t = useTranslation();
  return (
    <View>
      <Text type="H3MediumBlack" role="heading" mb="SM">
        {t('personalLoan.balcon.applicationDetails.actions.heading')}
      </Text>
      <PersonalLoanCard containerStyle={styles.card}>
        <View style={styles.row}>
          {iconView}
          <View style={styles.text}>
            <Text type="Label1MediumBlack">{actionText}</Text>
          </View>
          <Button size="SM" {...ctaButton} />
        </View>
        {additionalView ? <Divider /> : null}
        {additionalView}
      </PersonalLoanCard>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacings.M, padding: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  text: { flex: 1 },
});
