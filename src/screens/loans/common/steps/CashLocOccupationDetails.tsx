/*
 * Shows the customer's job details and asks for confirmation before a loan goes on. The inner page
 * loads and displays the record and leaves the confirm action to its caller, so it can be used
 * without the mutation. The outer component adds that mutation: it sends the confirmation, moves
 * on when it succeeds and opens an error alert when it fails.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { useOccupationStrings } from '#/components/occupation/useOccupationTranslation';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { useConfirmEmploymentDetailsMutation } from '#/domain/loans/application/steps.generated';
import { useDisplayOccupationDetails } from '#/domain/loans/application/useDisplayOccupationDetails';

type Props = {
  onNextPress: () => void;
  /**
   * Covers the caller's own work after the press and reaches only the button. The loading state of
   * the record is a separate flag that replaces the whole page.
   */
  isLoading?: boolean;
  /**
   * Spread after the default title, so a title given here takes its place. The description can't
   * be changed this way.
   */
  page?: Pick<UserInputTemplateProps, 'title' | 'descriptionFontType' | 'useDefaultVerticalPadding'>;
};

/** The job on record, as far as its status asks for details. */
export function LoanOccupationDetails({ onNextPress, isLoading, page }: Props) {
  const t = useTranslation();
  const { occupation, ...details } = useDisplayOccupationDetails();
  // Runs before the early returns to keep the order of hooks stable, so it has to cope with a
  // record that isn't there yet.
  const { getStatusText, getSectorText } = useOccupationStrings(occupation ?? {});
  if (details.isLoading) return <FullscreenLoadingWheel />;
  if (details.hasError) return <FullscreenError refetch={details.refetch} />;

  const income = amountWithCurrency(
    occupation?.avgMonthlyIncome,
    occupation?.avgMonthlyIncomeCurrency ?? CurrencyCode.HKD,
  );
  // Status is always listed; the others depend on what that status requires. Rows that aren't
  // required are dropped before the button is worked out, so an absent employer blocks nobody who
  // needn't have one. If a required value is missing, the row shows the "not applicable" text and
  // confirming stays disabled until the details are updated.
  const items = [
    { label: t('loanOnCard.occupation.status'), value: getStatusText(), isRequired: true },
    {
      label: t('loanOnCard.occupation.sector'),
      value: getSectorText(),
      isRequired: details.isOccupationSectorRequired,
    },
    {
      label: t('loanOnCard.occupation.company'),
      value: occupation?.companyOrEmployer,
      isRequired: details.isCompanyRequired,
    },
    { label: t('loanOnCard.occupation.income'), value: income, isRequired: details.isOccupationIncomeRequired },
  ].filter(({ isRequired }) => isRequired);

  return (
    <LoanStepPage
      title={t('loanOnCard.occupation.title')}
      description={t('loanOnCard.occupation.description')}
      {...page}
      primaryBtn={{
        label: t('loanOnCard.occupation.confirm'),
        isDisabled: items.some(({ value }) => !value),
        isLoading,
        onPress: onNextPress,
      }}
      secondaryBtn={{
        label: t('loanOnCard.occupation.update'),
        // Leaves for the edit screen without calling onNextPress, so the flow doesn't advance.
        onPress: () => NavigationService.navigateWithParams(Routes.EditOccupation),
      }}
    >
      <View style={styles.box}>
        {items.map(({ label, value }) => (
          <View key={label} style={styles.item}>
            <Text type="Label2LightGrey700">{label}</Text>
            <Text type="BodyMediumBlack">{value || t('common.notApplicable')}</Text>
          </View>
        ))}
      </View>
    </LoanStepPage>
  );
}

/** Tells the bank that the details hold, then moves on. */
export function CashLocOccupationDetails({ onNextPress }: { onNextPress: () => void }) {
  const [confirm, { loading }] = useConfirmEmploymentDetailsMutation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Both handlers go into a single then, so the alert answers a failed confirmation only and not
  // an error thrown by onNextPress. The customer stays on this page after a failure and can press
  // again.
  return (
    <>
      <LoanOccupationDetails
        isLoading={loading}
        onNextPress={() => confirm().then(onNextPress, () => openErrorAlert())}
      />
      {errorAlert}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: Spacings.S,
    marginHorizontal: Spacings.L,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  item: { paddingVertical: Spacings.SM },
});
