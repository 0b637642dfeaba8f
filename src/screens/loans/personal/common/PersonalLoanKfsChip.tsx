import './texts';
import { StyleSheet, View } from 'react-native';
import { KeyFactsAndTermsAndConditionsLinks } from '#/components/legalDocument/KeyFactsAndTermsAndConditionsLinks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { PersonalLoanLegalScreens, type PersonalLoanType } from './personalLoanEnums';
import { showPersonalLoanLegalDocument } from './personalLoanNavigation';

export function PersonalLoanKfsChip({ loanType }: { loanType: PersonalLoanType }) {
  const t = useTranslation();
  const onPress = () => showPersonalLoanLegalDocument(PersonalLoanLegalScreens.KEY_FACT_STATEMENT, loanType);
  return (
    <View style={styles.chip}>
      <Icon name="file" size={16} color={Colors.Primary.black} />
      <KeyFactsAndTermsAndConditionsLinks
        linkText={t(`personalLoan.${loanType}.kfsChip.kfsText`)}
        kfsTextLink={{ text: t(`personalLoan.${loanType}.kfsChip.kfsLinkText`), onPress }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Supporting.background,
  },
});
