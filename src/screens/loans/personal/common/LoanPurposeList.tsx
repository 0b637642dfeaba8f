import './texts';
import '#/screens/loans/common/steps/texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { PersonalLoanApplicationPurpose as Purpose } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { PersonalLoanType } from './personalLoanEnums';

const ICONS: Record<Purpose, KivIconName> = {
  DEBT_CONSOLIDATION: 'balanceTransfer',
  PERSONAL_USE: 'user',
  HOME_RENOVATION: 'home',
  STUDIES: 'education',
  TRAVEL_OR_LEISURE: 'travel',
  OTHER_NEEDS: 'others',
};

const GENERAL = [
  Purpose.PersonalUse,
  Purpose.HomeRenovation,
  Purpose.Studies,
  Purpose.TravelOrLeisure,
  Purpose.OtherNeeds,
];

export const getLoanPurposeTranslation = (purpose: Purpose) =>
  purpose === Purpose.DebtConsolidation
    ? (`personalLoan.application.loanPurpose.${purpose}` as const)
    : (`loanOnCard.purpose.${purpose}` as const);

type Props = {
  loanPurpose: string | undefined;
  handleLoanPurposeChange: (purpose: Purpose) => void;
  loanType?: PersonalLoanType;
};

/** Without side margins. */
export function LoanPurposeList({ loanPurpose, handleLoanPurposeChange, loanType }: Props) {
  const t = useTranslation();
  const purposes =
    loanType === PersonalLoanType.BALANCE_CONSOLIDATION ? [Purpose.DebtConsolidation, ...GENERAL] : GENERAL;
  return (
    <View role="radiogroup" aria-label={t('personalLoan.application.loanPurpose.title')} style={styles.list}>
      {purposes.map((purpose) => (
        <Checkbox
          key={purpose}
          circular
          containerStyle={styles.option}
          checkOnRight
          text={t(getLoanPurposeTranslation(purpose))}
          iconComponent={<Icon name={ICONS[purpose]} size={24} color={Colors.Primary.brand} />}
          checked={purpose === loanPurpose}
          onChange={() => handleLoanPurposeChange(purpose)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  option: {
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
  },
  list: { gap: Spacings.S, paddingTop: Spacings.S },
});
