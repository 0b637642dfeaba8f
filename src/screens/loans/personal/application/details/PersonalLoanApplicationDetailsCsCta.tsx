import '../texts';
import { StyleSheet, View } from 'react-native';
import { openUrlIfPossible } from '#/core/device/urls';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

function usePersonalLoanApplicationDetailsCsCtaPresenter() {
  const t = useTranslation();
  return { onPress: () => void openUrlIfPossible(`tel:${t('personalLoan.applicationDetails.enquiry.phoneNumber')}`) };
}

export function PersonalLoanApplicationDetailsCsCta() {
  const t = useTranslation();
  const { onPress } = usePersonalLoanApplicationDetailsCsCtaPresenter();
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.row}>
      <Icon name="help2" size={20} />
      <View style={styles.text}>
        <Text type="Label1MediumBlack">{t('personalLoan.balcon.applicationDetails.cs.cta')}</Text>
      </View>
      <Icon name="chevronForward" size={16} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
  text: { flex: 1 },
});
