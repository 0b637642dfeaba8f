/*
 * Draws the top block of the credit home page: the available amount, a bar of how the limit is
 * used, and a legend of figures. The whole block is one pressable that leads to the account
 * details. Amounts come from `account.balances`, and `isHidden` swaps them for a placeholder or is
 * passed on to the bar. `LoadingBalances` reuses the same styles, so that the real block can take
 * its place with little movement.
 */
import '../account/texts';
import '#/domain/accounts/pickers/texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { inHkd } from '#/components/numbers/inHkd';
import { AccountStatus, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { checkDPDBlocked } from '#/domain/credit/account/checkDPDBlocked';
import type { CreditAccountOverview } from '#/domain/credit/account/creditAccountHooks';
import { getUnusedCredit } from '#/domain/credit/account/getUnusedCredit';
import { navigateToAccountDetails } from '#/domain/credit/navigation/accountNavigation';
import { CreditProgressBar, CreditTileType, Dot } from '../account/CreditProgressBar';

/**
 * The size is used three times: for the circle, for its radius (32 / 2 = 16, which makes it round)
 * and for the width of the loading shape. Change it here and they stay in step.
 */
const ARROW = { size: 32, color: 'rgba(26,113,204,0.4)' };

/**
 * What is left of the screen for the headline: the width less the page's two `L` side margins, the
 * 32 of the arrow and the arrow's `M` left margin. It has to follow `styles.arrow` and the margins
 * of `Section`.
 */
export const getTopLoadingRectangleWidth = (screenWidth: number) =>
  screenWidth - 2 * Spacings.L - ARROW.size - Spacings.M;

export function CreditBalancesWithBar({ account, isHidden }: { account: CreditAccountOverview; isHidden: boolean }) {
  const t = useTranslation();
  // The bar takes its loan part from `loanOutstandingBalance`, while the legend splits loans into
  // the two balances read on the next line.
  const { availableBalance, outstandingBalance, loanOutstandingBalance } = account.balances;
  const { owedOnLoans, heldForApplications } = account.balances;
  // For the legend, which needs finished text. The headline passes the bare number to `Amount`
  // instead, and the placeholder when hidden.
  const shown = (amount: number) => (isHidden ? HIDDEN_AMOUNT : inHkd(amount));
  // Closing takes precedence over being on hold: an account that is both gets just the closing
  // pill.
  const isClosing = account.status === AccountStatus.AccountStatusPendingClosure;

  // The two loan figures appear only above zero, so a customer with 0 owed and 500 set aside sees
  // one of them. Both carry the loan dot, matching the bar's single loan part. The spent amount
  // and the limit are listed even at zero.
  return (
    <PressableOpacity testID="CreditBalances" onPress={navigateToAccountDetails} viewStyle={styles.block}>
      <View style={styles.top}>
        <View style={styles.headline}>
          <Text type="Label1LightGrey700">{t('lending.creditAccount.available')}</Text>
          <Amount
            fontSize="l"
            amount={isHidden ? HIDDEN_AMOUNT : availableBalance.amount}
            currencyLabel={CurrencyCode.HKD}
          />
          {!isClosing && checkDPDBlocked(account.creditAccountDpd) && (
            <Pill type={PillType.NEGATIVE} text={t('lending.creditAccount.onHold')} />
          )}
          {isClosing && <Pill type={PillType.PROGRESS} text={t('accounts.pendingToClose.pill')} />}
        </View>
        <View style={styles.arrow}>
          <Icon name="chevronForward" size={16} color={Colors.Primary.black} />
        </View>
      </View>
      <CreditProgressBar
        isHidden={isHidden}
        isInset={false}
        creditUsed={outstandingBalance.amount}
        loanLeft={loanOutstandingBalance.amount}
        availableToSpend={getUnusedCredit(account)}
      />
      <View style={styles.legend}>
        <Figure
          dot={CreditTileType.CREDIT}
          label={t('lending.creditAccount.creditSpent')}
          value={shown(outstandingBalance.amount)}
        />
        {owedOnLoans.amount > 0 && (
          <Figure
            dot={CreditTileType.LOAN}
            label={t('lending.creditAccount.loans')}
            value={shown(owedOnLoans.amount)}
          />
        )}
        {heldForApplications.amount > 0 && (
          <Figure
            dot={CreditTileType.LOAN}
            label={t('lending.creditAccount.setAside')}
            value={shown(heldForApplications.amount)}
          />
        )}
        <Figure label={t('lending.creditAccount.limit')} value={shown(account.creditLimit)} />
      </View>
    </PressableOpacity>
  );
}

/**
 * `dot` is left out for the limit, which is not a part of the bar; `Dot` is still rendered then,
 * with an undefined type. The label's wrapper stretches and so pushes the value to the far edge,
 * where tabular figures keep the digits of the rows aligned.
 */
function Figure({ dot, label, value }: { dot?: CreditTileType; label: string; value: string }) {
  return (
    <View style={styles.figure}>
      <Dot type={dot} />
      <View style={styles.headline}>
        <Text type="Label1LightGrey700">{label}</Text>
      </View>
      <Text type="Label1MediumBlack" hasTabularFigures>
        {value}
      </Text>
    </View>
  );
}

/**
 * Keeps an empty arrow circle in place, since the first skeleton's width is worked out with that
 * circle beside it.
 */
export function LoadingBalances() {
  const { width } = useDimensions();
  return (
    <View style={[styles.block, styles.faint]}>
      <View style={styles.top}>
        <RectangleLoadingSkeleton width={getTopLoadingRectangleWidth(width)} height={60} borderRadius="l" />
        <View style={styles.arrow} />
      </View>
      <RectangleLoadingSkeleton width="100%" height={12} borderRadius="circular" />
      <RectangleLoadingSkeleton width="100%" height={240} borderRadius="xl" />
    </View>
  );
}

/**
 * `headline` is shared by the top amount and the label in `Figure`, so a change to it moves both.
 */
const styles = StyleSheet.create({
  block: { gap: Spacings.M, paddingTop: Spacings.S },
  faint: { opacity: 0.6 },
  top: { flexDirection: 'row', alignItems: 'center' },
  headline: { flex: 1, alignItems: 'flex-start' },
  arrow: {
    width: ARROW.size,
    height: ARROW.size,
    marginLeft: Spacings.M,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ARROW.size / 2,
    backgroundColor: ARROW.color,
  },
  legend: { gap: Spacings.XS },
  figure: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
