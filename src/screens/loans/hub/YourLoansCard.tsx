/*
 * Shows the total monthly repayment over card loans and personal loans as a card that opens the
 * loan list. It renders nothing while the summary loads, after a failure or when the total is
 * zero, so it brings its own margins and leaves no gap behind when it is absent.
 */
import '../borrowings/texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { navigateToLocList } from '#/domain/credit/navigation/borrowingNavigation';
import { useGetLoanAccountCustomerSummaryUseCase } from '../borrowings/useGetLoanAccountCustomerSummaryUseCase';

/** The way to the list, with what the loans cost a month. Nothing without a running loan. */
export function YourLoansCard() {
  const t = useTranslation();
  const { data, isLoading, hasError } = useGetLoanAccountCustomerSummaryUseCase();
  // Read before the loading check, so the hook has to supply `monthlyRepayment` even while it has
  // no answer yet.
  const { loanOnCard, personalLoan } = data.monthlyRepayment;
  // Adds the two parts through the shared helper and not with a plain `+`, which can leave binary
  // rounding traces in decimal amounts. Repayments of 1200 and 800 show as 2000.
  const total = highPrecisionSumValues([loanOnCard, personalLoan]);
  // A failure hides the card instead of showing a wrong or partial amount.
  if (isLoading || hasError || total === 0) return null;

  return (
    <PressableOpacity onPress={navigateToLocList} rootStyle={styles.root} viewStyle={styles.card} testID="YourLoans">
      <CircleView size={40} backgroundColor={Colors.Supporting.lightRoyalPurple}>
        <Icon name="date" size={22} color={Colors.Accounts.borrow} />
      </CircleView>
      <View style={styles.texts}>
        <Text type="Label2LightGrey700">{t('lending.loanAccountList.summary.total')}</Text>
        <Amount amount={total} currencyLabel={CurrencyCode.HKD} fontSize="s" />
      </View>
      <Icon name="chevronForward" size={16} />
    </PressableOpacity>
  );
}

/**
 * A minimum and not a fixed height, so the card can grow with larger text.
 */
export const CARD_HEIGHT = 64;

const styles = StyleSheet.create({
  root: { marginHorizontal: Spacings.L, marginBottom: Spacings.L },
  card: {
    minHeight: CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
});
