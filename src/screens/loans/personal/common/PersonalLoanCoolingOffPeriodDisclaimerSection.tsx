import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const INFO_ICON_SIZE = 16;

export function PersonalLoanCoolingOffPeriodDisclaimerSection() {
  const t = useTranslation();
  return (
    <View style={styles.section}>
      <Text type="H3MediumBlack" role="heading">
        {t('personalLoan.application.confirmation.coolingOffPeriod.title')}
      </Text>
      <Text type="Label1LightGrey700">{t('personalLoan.application.confirmation.coolingOffPeriod.message')}</Text>
      <View style={styles.notice}>
        <Icon name="moreInfo" size={INFO_ICON_SIZE} color={Colors.Supporting.grey700} />
        <View style={styles.noticeText}>
          <Text type="Label2LightGrey700">{t('personalLoan.application.confirmation.earlyRepaymentFeeNotice')}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacings.S },
  notice: {
    flexDirection: 'row',
    gap: Spacings.S,
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  noticeText: { flex: 1 },
});
