/*
 * Shows the rules of one account: its saving rules first, then a hint if an account was short of
 * money, then its payment rules. The account query supplies only the card's title, while the
 * saving rules also feed the check for a short account. Each card sits in a `Turn` that is told
 * when its data is settled.
 */
import '#/domain/accounts/texts';
import '#/domain/payments/rules/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useCardMargin } from '#/components/listingCard/useCardMargin';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { useAccountRulesQuery } from '#/domain/payments/rules/accountRules.generated';
import { RulesList } from '#/domain/payments/rules/RulesList';
import { useAccountRules } from '#/domain/payments/rules/useAccountRules';
import { AccountPaymentRules, useAccountPaymentRules } from './AccountPaymentRules';
import { MoneyInInsightsBox } from './MoneyInInsightsBox';
import { useShowSavingRulesMoneyInTip } from './useShowSavingRulesMoneyInTip';

export function AccountRulesScreen({ route }: ScreenProps<'AccountRules'>) {
  const { accountId } = route.params;
  const t = useTranslation();
  const paddingHorizontal = useCardMargin();
  // One flag hides the amounts in both rule lists, so the two cannot disagree.
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  const accountQuery = useAccountRulesQuery({ variables: { filter: { id: accountId } } });
  const { rules, hasError, refetch } = useAccountRules(accountId);
  // Undefined means the answer is not known yet and keeps the turn unsettled. Null settles it with
  // the box hidden.
  const shortAccount = useShowSavingRulesMoneyInTip({ rules, activitiesFilter: { accountIds: [accountId] } });
  // This hook stays above the early return below, because React needs the same hooks to run on
  // every render.
  const paymentRules = useAccountPaymentRules(accountId);
  const account = accountQuery.data?.depositAccount;

  // Only a failure of the account or of its saving rules takes over the whole screen. A failure of
  // the payment rules is left to their own module. The retry refetches both queries, whichever of
  // them failed.
  if (hasError || accountQuery.error) {
    return <FullscreenError withNavbar refetch={() => Promise.all([accountQuery.refetch(), refetch()])} />;
  }

  // An empty list counts as settled, since only undefined means loading. The last turn also
  // settles on an error, because its rules can then stay undefined and the turn would otherwise
  // never settle. The first turn needs no such case, as its error has already returned above.
  return (
    <View style={styles.screen}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={t('payment.rules.label')} />
      <GeneralPullToRefresh>
        <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal }]}>
          <CardsInTurn>
            <Turn isSettled={rules !== undefined}>
              <ListingCard title={account ? getAccountName(t, account) : t('common.loading')}>
                <RulesList
                  isPressable
                  rules={rules}
                  noItemsDescriptionTS="accounts.noRules.title"
                  areAmountsHidden={hasHiddenAccountBalance}
                />
              </ListingCard>
            </Turn>
            <Turn isSettled={shortAccount !== undefined}>
              <MoneyInInsightsBox shortAccount={shortAccount} />
            </Turn>
            <Turn isSettled={paymentRules.hasError || paymentRules.rules !== undefined}>
              <AccountPaymentRules {...paymentRules} areAmountsHidden={hasHiddenAccountBalance} />
            </Turn>
          </CardsInTurn>
        </ScrollView>
      </GeneralPullToRefresh>
    </View>
  );
}

/**
 * The bottom padding adds the safe area to the normal spacing, so the last card can scroll clear
 * of the screen's edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { paddingTop: Spacings.S, paddingBottom: SAFE_AREA_BOTTOM_PADDING + Spacings.L },
});
