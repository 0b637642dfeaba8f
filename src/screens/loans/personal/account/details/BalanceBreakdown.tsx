import '../texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SegmentedInstalmentBar } from '../../../details/SegmentedInstalmentBar';
import type { PersonalLoanAccountDetails } from '../../common/accounts/usePersonalLoanAccountDetailsUseCase';
import { FigureRow } from '../../common/FigureRow';
import { PERSONAL_LOAN_CARD_BORDER_RADIUS } from '../../common/PersonalLoanCard';
import { usePersonalLoanAccountBalanceBreakdownUseCase } from './usePersonalLoanAccountBalanceBreakdownUseCase';

/** What is left of an active loan, and what that is made of. */
export function BalanceBreakdown({ account }: { account: PersonalLoanAccountDetails }) {
  const t = useTranslation();
  const { loanId, tenor, numOfInstalmentsPaid: paid, currency } = account;
  const {
    personalLoanAccountBalance: balance,
    hasError,
    refetch,
  } = usePersonalLoanAccountBalanceBreakdownUseCase({ loanId });

  if (!balance && hasError) {
    const retry = { label: t('common.tryAgain'), onPress: refetch };
    return <InsightsBox isVisible description={t('personalLoan.loanDetails.balance.error')} primaryBtn={retry} />;
  }
  const parts = (['principal', 'interest', 'fees'] as const).filter((part) => part !== 'fees' || balance?.fees);
  return (
    <View style={styles.balance}>
      <View style={styles.total}>
        <Text type="Label1LightGrey700">{t('personalLoan.loanDetails.left')}</Text>
        {balance ? (
          <Amount amount={balance.total} fontSize="l" currencyLabel={currency} />
        ) : (
          <RectangleLoadingSkeleton width={180} height={40} borderRadius="m" />
        )}
      </View>
      <SegmentedInstalmentBar currentStep={paid} numberOfSteps={tenor} />
      <Text type="Label2LightGrey700" textAlign="center" mb="S">
        {t('personalLoan.loanDetails.progress', { paid, tenor })}
      </Text>
      {parts.map((part) => (
        <FigureRow
          key={part}
          label={t(`personalLoan.loanDetails.balance.${part}`)}
          value={balance ? inHkd(balance[part]) : ''}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  balance: {
    gap: Spacings.S,
    padding: Spacings.L,
    borderRadius: PERSONAL_LOAN_CARD_BORDER_RADIUS,
    backgroundColor: Colors.Supporting.background,
  },
  total: { alignItems: 'center', gap: Spacings.XXS, paddingBottom: Spacings.S },
});
