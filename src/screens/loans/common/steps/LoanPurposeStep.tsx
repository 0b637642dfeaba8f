import './texts';
import { StyleSheet, View } from 'react-native';
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { LoanPurpose } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { LoanPurposeTypes } from '#/domain/loans/loanTypes';
import { LoanPurposeList } from '../../personal/common/LoanPurposeList';

const PURPOSES: Record<LoanPurposeTypes, LoanPurpose> = {
  PERSONAL_USE: LoanPurpose.PersonalUse,
  HOME_RENOVATION: LoanPurpose.HomeRenovation,
  STUDIES: LoanPurpose.Studies,
  TRAVEL_OR_LEISURE: LoanPurpose.TravelOrLeisure,
  OTHER_NEEDS: LoanPurpose.OtherNeeds,
};

export const mapLoanPurpose = (purpose: LoanPurposeTypes | undefined) =>
  PURPOSES[purpose ?? LoanPurposeTypes.PERSONAL_USE];

type Props = {
  purpose: LoanPurposeTypes | undefined;
  onChange: (purpose: LoanPurposeTypes) => void;
  onNextPress: () => void;
};

export function LoanPurposeStep({ purpose, onChange, onNextPress }: Props) {
  const t = useTranslation();
  const title = t('loanOnCard.loanPurposeStep.title');
  return (
    <LoanStepPage
      title={title}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !purpose, onPress: onNextPress }}
    >
      <View style={styles.list}>
        <LoanPurposeList
          loanPurpose={purpose}
          handleLoanPurposeChange={(chosen) =>
            onChange(mapStringToEnum(chosen, LoanPurposeTypes) ?? LoanPurposeTypes.OTHER_NEEDS)
          }
        />
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacings.L },
});
