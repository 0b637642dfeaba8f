import '../texts';
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import type { RepaymentQuote } from './earlyRepaymentUseCases';

const TEXTS = {
  HAS_ENOUGH_BALANCE: 'personalLoan.earlyRepayment.insight.eligibleToCloseLoan.description',
  NOT_ENOUGH_BALANCE: 'personalLoan.earlyRepayment.insight.notEnoughBalance.description',
  NOT_ELIGIBLE_FOR_EARLY_REPAYMENT: 'lending.earlyRepayment.ineligible.description',
} as const;

type PersonalLoanEarlyRepaymentMessageType = keyof typeof TEXTS;

export function messageTypeOf({
  isEligible,
  availableBalance,
  total,
}: RepaymentQuote): PersonalLoanEarlyRepaymentMessageType {
  if (!isEligible) return 'NOT_ELIGIBLE_FOR_EARLY_REPAYMENT';
  return availableBalance >= total ? 'HAS_ENOUGH_BALANCE' : 'NOT_ENOUGH_BALANCE';
}

export function EarlyRepaymentMessage({ type }: { type: PersonalLoanEarlyRepaymentMessageType }) {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      {type === 'HAS_ENOUGH_BALANCE' ? (
        <CircleView size={22} backgroundColor={Colors.Primary.brand}>
          <Icon name="tick" size={14} color={Colors.Primary.white} />
        </CircleView>
      ) : (
        // The scene of `ImageType.error` is unreadable at this size.
        <Illustration imageType={ImageType.noticeRepaymentLate} style={styles.error} />
      )}
      <View style={styles.text}>
        <Text type="Label1MediumBlack">{t(TEXTS[type])}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  error: { width: 28, height: 28 },
  text: { flex: 1 },
});
