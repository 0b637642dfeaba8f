import './texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { LoanPurpose } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LoanPurposeTypes } from '#/store/cashLoan/loanTypes';
import { LoanStepPage } from './LoanStepPage';

const PURPOSES: Record<LoanPurposeTypes, { icon: KivIconName; atBank: LoanPurpose }> = {
  PERSONAL_USE: { icon: 'user', atBank: LoanPurpose.PersonalUse },
  HOME_RENOVATION: { icon: 'home', atBank: LoanPurpose.HomeRenovation },
  STUDIES: { icon: 'education', atBank: LoanPurpose.Studies },
  TRAVEL_OR_LEISURE: { icon: 'travel', atBank: LoanPurpose.TravelOrLeisure },
  OTHER_NEEDS: { icon: 'others', atBank: LoanPurpose.OtherNeeds },
};

export const mapLoanPurpose = (purpose: LoanPurposeTypes | undefined) =>
  PURPOSES[purpose ?? LoanPurposeTypes.PERSONAL_USE].atBank;

type Props = {
  purpose: LoanPurposeTypes | undefined;
  onChange: (purpose: LoanPurposeTypes) => void;
  onNextPress: () => void;
};

export function LoanPurposeStep({ purpose, onChange, onNextPress }: Props) {
  const t = useTranslation();
  const title = t('loanOnCard.purpose.title');
  return (
    <LoanStepPage title={title} primaryBtn={{ label: t('common.next'), isDisabled: !purpose, onPress: onNextPress }}>
      <View role="radiogroup" aria-label={title} style={styles.list}>
        {Object.values(LoanPurposeTypes).map((option) => (
          <Checkbox
            key={option}
            circular
            containerStyle={styles.option}
            checkOnRight
            text={t(`loanOnCard.purpose.${option}`)}
            iconComponent={<Icon name={PURPOSES[option].icon} size={24} color={Colors.Primary.brand} />}
            checked={option === purpose}
            onChange={() => onChange(option)}
          />
        ))}
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  option: {
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
  },
  list: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingTop: Spacings.S },
});
