/*
 * Asks for the marital status and the number of dependants, saves both and goes on to the debts.
 * The two answers live in local state that starts from the saved application, and nothing is sent
 * before the button is pressed. Headings and choices come from the review texts, so the question
 * and the later summary can use the same words.
 */
import '../../common/review/texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepButton } from '#/components/plusMinusInput/StepButton';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ApplicantData } from '../../common/applicant/applicantMappers';
import { ChoiceList } from '../../common/ChoiceList';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { MaritalStatus } from '../../common/personalLoanEnums';
import { BalconStepLoader } from '../frame/BalconStepLoader';
import { BalconUserInputTemplate } from '../frame/BalconUserInputTemplate';
import { stepStyles } from '../frame/stepStyles';
import { useBalconApplicationCustomerDataUseCase } from './balconCustomerData';
import { useSaveStep } from './useSaveStep';

/**
 * The plus button stops here: from 19 one press gives 20, and then the button is disabled.
 */
const MOST_DEPENDENTS = 20;
/**
 * The order here is the order on the screen. Each value also completes a
 * `personalLoan.maritalStatus.` key, so a status added here needs its text too.
 */
const STATUSES = [
  MaritalStatus.SINGLE,
  MaritalStatus.MARRIED,
  MaritalStatus.DIVORCED_OR_SEPARATED,
  MaritalStatus.UNKNOWN,
];

function HouseholdForm({ saved }: { saved: ApplicantData }) {
  const t = useTranslation();
  // Without a saved status nothing is preselected, and the button stays disabled until one is
  // chosen. `UNKNOWN` is a real choice, "Prefer not to say", and does enable it.
  const [maritalStatus, setMaritalStatus] = useState(saved.maritalStatus);
  // An application without a saved number starts at 0. Going on without touching the buttons
  // therefore saves 0 as the answer.
  const [count, setCount] = useState(saved.numberOfDependents ?? 0);
  const { save, isSaving, errorAlert } = useSaveStep(() =>
    NavigationService.navigateWithParams(Routes.BalconApplicationDebtDeclarationScreen),
  );
  // Both labels are used twice: as visible headings, and as the label given to the controls, whose
  // own content does not say what they are for.
  const statusLabel = t('personalLoan.application.confirmation.sections.other.maritalStatus');
  const countLabel = t('personalLoan.application.confirmation.sections.other.numOfDependents');

  // The count can only move in steps of one, and each button is disabled at its own end of the
  // range. `aria-live` lets a screen reader announce the new number, since the focus stays on the
  // button.
  return (
    <BalconUserInputTemplate
      title={<PersonalLoanScreenTitle title={t('personalLoan.balcon.application.other.title')} />}
      useDefaultVerticalPadding={false}
      primaryBtn={{
        label: t('personalLoan.balcon.application.next'),
        isDisabled: !maritalStatus,
        isLoading: isSaving,
        // Both answers go in one save, even if only one was changed.
        onPress: () => save({ maritalStatus, numberOfDependents: count }),
      }}
    >
      <View style={stepStyles.column}>
        <Text type="H4MediumBlack">{statusLabel}</Text>
        <ChoiceList
          label={statusLabel}
          options={STATUSES.map((value) => ({ value, text: t(`personalLoan.maritalStatus.${value}`) }))}
          selected={maritalStatus}
          onChange={setMaritalStatus}
        />
        <View style={styles.dependents}>
          <View style={styles.label}>
            <Text type="H4MediumBlack">{countLabel}</Text>
            <Text type="Label2LightGrey700">{t('personalLoan.balcon.application.other.dependents')}</Text>
          </View>
          <StepButton
            direction="decrease"
            fieldLabel={countLabel}
            isDisabled={count === 0}
            onPress={() => setCount(count - 1)}
          />
          <Text type="H3BoldBlack" hasTabularFigures aria-live="polite">
            {count}
          </Text>
          <StepButton
            direction="increase"
            fieldLabel={countLabel}
            isDisabled={count === MOST_DEPENDENTS}
            onPress={() => setCount(count + 1)}
          />
        </View>
      </View>
      {errorAlert}
    </BalconUserInputTemplate>
  );
}

export function BalconApplicationOtherInformationScreen() {
  const { balconApplicationData: saved, ...status } = useBalconApplicationCustomerDataUseCase();
  return saved ? <HouseholdForm saved={saved} /> : <BalconStepLoader {...status} />;
}

/**
 * The label takes the free width of the row, which pushes the buttons and the number to its end.
 */
const styles = StyleSheet.create({
  dependents: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, marginTop: Spacings.S },
  label: { flex: 1 },
});
