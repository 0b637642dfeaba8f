import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { CardDetail } from '../CardDetail';
import './texts';

export type PayrollFeatureCardDetailProps = {
  /** Nothing has come this month yet. */
  isPrevMonth: boolean;
  totalSalary: number;
};

export function PayrollFeatureCardDetail({ isPrevMonth, totalSalary }: PayrollFeatureCardDetailProps) {
  const t = useTranslation();
  return (
    <CardDetail>
      <View style={styles.boxes}>
        <View style={styles.box}>
          <Text type="H3BoldBlack" hasTabularFigures numberOfLines={1} adjustsFontSizeToFit>
            {useDisplayAmount(totalSalary)}
            <Text type="Label2LightBlack"> HKD</Text>
          </Text>
          <Text type="Label2LightBlack" numberOfLines={1}>
            {t(isPrevMonth ? 'dashboard.payrollCard.lastMonth' : 'dashboard.payrollCard.thisMonth')}
          </Text>
        </View>
        <View style={styles.divider} />
        <View style={styles.next}>
          <Text type="Label1LightBlack" numberOfLines={2}>
            {t('dashboard.payrollCard.next')}
          </Text>
        </View>
      </View>
    </CardDetail>
  );
}

const styles = StyleSheet.create({
  boxes: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.SM,
    marginVertical: Spacings.M,
  },
  box: { flexShrink: 1 },
  divider: { width: 1, height: 42, backgroundColor: colorOfOpacity(Colors.Primary.black, 0.2) },
  next: { flex: 1, maxWidth: 120 },
});
