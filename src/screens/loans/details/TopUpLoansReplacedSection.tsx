import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { type CurrencyCode, LoanDetailsResponseTypeEnum } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { Loan } from './WithLoan';

type ReplacedLoan = { id: string; loanName: string; outstandingPrincipal: number; currency: CurrencyCode };

function TopUpReplacedLoanItem({ id, loanName, outstandingPrincipal, currency }: ReplacedLoan) {
  const open = () =>
    NavigationService.push(Routes.CashLoanDetails, { locId: id, loanType: LoanDetailsResponseTypeEnum.Cash });
  return (
    <PressableOpacity onPress={open} viewStyle={styles.row}>
      <CircleView size={24} backgroundColor={Colors.Accounts.borrow}>
        <Icon name="cashLoan" size={14} color={Colors.Primary.white} />
      </CircleView>
      <View style={styles.name}>
        <Text type="Label2LightGrey700" numberOfLines={1}>
          {loanName}
        </Text>
      </View>
      <Amount
        amount={outstandingPrincipal}
        currencyLabel={currency}
        fontSize="s"
        fontType="Label2LightBlack"
        currencyFontType="Label2LightBlack"
      />
    </PressableOpacity>
  );
}

export function TopUpLoansReplacedSection({ loans }: { loans: Loan['replacedLoans'] }) {
  if (loans.length === 0) return null;
  return (
    <View style={styles.box}>
      <View style={styles.pointer} />
      {loans.map(({ id, name, outstandingPrincipal, currency }) => (
        <TopUpReplacedLoanItem
          key={id}
          id={id}
          loanName={name}
          outstandingPrincipal={outstandingPrincipal}
          currency={currency}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: Spacings.L,
    marginTop: Spacings.S,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.XS,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  pointer: {
    position: 'absolute',
    top: -8,
    right: Spacings.L + Spacings.XXL,
    width: 16,
    height: 16,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.Supporting.background,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, minHeight: 44 },
  name: { flex: 1 },
});
