/*
 * Lets the customer put together a time deposit and sends the result on to the review screen. The
 * choices live in useOpeningForm; each control reports a change through enter or changeCurrency,
 * and the next render derives the offer, the balance, the problem and the quoted terms from them.
 * The same terms feed the footer note and the review, so both show the same figures. The
 * customer's deposit limit is checked on arrival, in the footer and again on the button.
 */
import '../../rules/texts';
import '../rates/texts';
import '../texts';
import './texts';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercentage } from '#/components/numbers/percentages';
import { CurrencyToggle } from '#/components/toggle/CurrencyToggle';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { CurrencyCode, TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { findAmountProblem, getBalance, quoteDeposit } from '#/domain/deposits/opening/depositOrder';
import { getEarlyWithdrawalFee } from '#/domain/deposits/products/getEarlyWithdrawalFee';
import { getEffectiveRewards, paysReward } from '#/domain/deposits/products/getEffectiveRewards';
import { DepositExchangeDrawer } from '../DepositExchangeDrawer';
import { getHighTicketThreshold } from '../rates/getRateProducts';
import { RateTable } from '../rates/RateTable';
import { RewardButtons } from '../rewards/RewardButtons';
import { TenorList } from '../rewards/TenorList';
import { TimeDepositBannerV2 } from '../rewards/TimeDepositBannerV2';
import { useTenorItems } from '../rewards/useTenorItems';
import { MAX_TIME_DEPOSITS } from '../timeDepositRules';
import { TimeDepositEvents, timeDepositTaggings } from '../timeDepositTaggings';
import { useTDAutoRenewEnabled } from '../useTDAutoRenewEnabled';
import { AutoRenewTDSwitchBox } from './AutoRenewTDSwitchBox';
import { EarningNote } from './EarningNote';
import { FundingAccountCard } from './FundingAccountCard';
import { OpeningAmount } from './OpeningAmount';
import { OpeningPromotion } from './OpeningPromotion';
import { OpeningStep } from './OpeningStep';
import { useMilesMembership } from './useMilesMembership';
import { type Draft, useOpeningForm } from './useOpeningForm';
import type { OpeningData } from './useTimeDepositOpeningQueries';

type Props = { data: OpeningData; draft: Draft; initDenomination?: CurrencyCode };

export function OpeningForm({ data, draft, initDenomination }: Props) {
  const t = useTranslation();
  const canRenew = useTDAutoRenewEnabled();
  const membership = useMilesMembership();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const exchangeDrawer = useIsVisible();
  const { entries, offered, offer, accounts, fromAccount, enter, changeCurrency } = useOpeningForm(
    data,
    draft,
    initDenomination,
  );
  // An empty field counts as 0 in the calculations below, while the input itself gets
  // entries.amount so that it can stay empty.
  const { currency, amount = 0, renews } = entries;
  // Any currency other than HKD is topped up through an exchange, HKD by adding money.
  const isBought = currency !== CurrencyCode.HKD;
  // A currency without an entry for new funds counts as having none.
  const newFundsAmount = data.newFunds[currency]?.newFundsAmount ?? 0;
  const tenors = useTenorItems(offered, amount, newFundsAmount);
  const isAtLimit = data.depositCount >= MAX_TIME_DEPOSITS;

  const showMaxTimeDepositsAlert = () =>
    openErrorAlert({
      title: t('accounts.timeDeposit.maximumCountReached.title'),
      description: t('accounts.timeDeposit.maximumCountReached.description', { maxTimeDeposits: MAX_TIME_DEPOSITS }),
    });

  // The alert appears once on arrival, not on each render. The form stays usable behind it.
  useEffectOnce(() => {
    if (isAtLimit) showMaxTimeDepositsAlert();
  });

  // All hooks have to be called above this return, because React requires the same hooks in the
  // same order on every render.
  if (!offer) return <FullscreenError withNavbar />;

  const { product, rewardType } = offer;
  const isZephyr = rewardType === TimeDepositInterestType.Zephyr;
  const balance = getBalance(fromAccount, currency);
  const problem = findAmountProblem(amount, product.minAmount, balance);
  // Recomputed on every render, so it follows each change of amount, product, reward or renewal
  // without being stored.
  const terms = quoteDeposit({ product, amount, rewardType, renews, newFundsAmount });
  const threshold = getHighTicketThreshold(offered, currency);
  // A reward is on offer as soon as one of the offered products pays it. Its button is hidden when
  // none does.
  const isOffered = (type: TimeDepositInterestType) => offered.some((candidate) => paysReward(candidate, type));

  /** A larger deposit loses the bonus as a whole. */
  function describeLostBonus() {
    // With a minimum of 10,000 and new funds of 50,000, an amount of 60,000 is compared with a
    // deposit of 50,000. New funds below the minimum could not be deposited on their own, so there
    // would be nothing to suggest.
    if (amount <= newFundsAmount || newFundsAmount < product.minAmount) return undefined;
    const { interestRate } = quoteDeposit({ product, amount: newFundsAmount, rewardType, renews, newFundsAmount });
    // The note appears only if the smaller deposit has the better rate. At equal rates, going
    // above the new funds costs nothing.
    if (interestRate <= terms.interestRate) return undefined;
    return t('accounts.timeDeposit.opening.amount.aboveNewFunds', {
      amount: amountWithCurrency(newFundsAmount, currency),
      rate: floatToPercentage(interestRate),
    });
  }

  // The limit comes first, since no change of amount would get round it. Both the balance and the
  // minimum are passed whichever problem it is, and the text chosen by the problem uses what it
  // needs.
  function describeObstacle() {
    if (isAtLimit) return t('accounts.timeDeposit.opening.obstacle.maximumCount', { count: MAX_TIME_DEPOSITS });
    if (!problem) return undefined;
    return t(`accounts.timeDeposit.opening.obstacle.${problem}`, {
      balance: amountWithCurrency(balance, currency),
      minimum: amountWithCurrency(product.minAmount, currency),
    });
  }

  // The rate screen gets the products and new funds already loaded here, together with the current
  // currency, account and threshold. It receives all of data.products, not just the offered ones.
  function onPressRateTable() {
    Tagger.track(timeDepositTaggings[TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_SCREEN]);
    NavigationService.navigateWithParams(Routes.TimeDepositRate, {
      products: data.products,
      currency,
      newFunds: data.newFunds,
      fromAccountId: fromAccount.id,
      thresholdValue: threshold,
    });
  }

  // The limit does not disable the button, so a press at the limit repeats the explanation instead
  // of doing nothing. An amount problem does disable it, so no such order gets this far.
  function review() {
    Keyboard.dismiss();
    if (isAtLimit) return showMaxTimeDepositsAlert();
    // Only the Zephyr reward depends on the membership. While it is not ready the customer stays
    // on the form, where the membership's own alert is rendered.
    if (isZephyr && !membership.isReady()) return;
    const { interestRate, interestAmount, zephyrReward, maturityDate, renewalStrategy } = terms;
    // The order holds what is to be opened, and its reviewedTerms keep the figures the customer is
    // about to see. The full terms, fee and account name go alongside it.
    NavigationService.navigateWithParams(Routes.TimeDepositOpeningReview, {
      order: {
        productId: product.id,
        fromAccountId: fromAccount.id,
        amount,
        rewardType,
        renewalStrategy,
        reviewedTerms: { interestRate, interestAmount, zephyrReward, maturityDate },
      },
      terms,
      earlyWithdrawalFee: getEarlyWithdrawalFee(product, amount),
      fromAccountName: getAccountName(t, fromAccount),
    });
  }

  // The top-up button follows different rules by currency. In HKD it shows when the balance is
  // below the product's minimum. In another currency the typed amount counts too: with a minimum
  // of 1,000, a balance of 3,000 and an amount of 5,000, the exchange is offered because 3,000 is
  // below the larger of the two. In the tenor list, an id that is not among the offered products
  // leaves the current product selected.
  return (
    <OpeningStep
      title={t('accounts.timeDeposit.opening.title')}
      progress={1 / 3}
      footerNote={<EarningNote terms={terms} obstacle={describeObstacle()} />}
      primaryBtn={{
        label: t('accounts.timeDeposit.opening.review'),
        isDisabled: Boolean(problem),
        isLoading: isZephyr && membership.isLoading,
        onPress: review,
      }}
    >
      <View style={styles.sections}>
        {data.denominations.length > 1 && (
          <CurrencyToggle currencies={data.denominations} selected={currency} onSelect={changeCurrency} />
        )}
        <OpeningAmount
          product={product}
          balance={balance}
          amount={entries.amount}
          problem={problem}
          note={describeLostBonus()}
          onChange={(typed) => enter({ amount: typed })}
        />
        <FundingAccountCard
          accounts={accounts}
          selected={fromAccount}
          currency={currency}
          minAmount={product.minAmount}
          onSelect={({ id }) => enter({ fromAccountId: id })}
        />
        {balance < (isBought ? Math.max(product.minAmount, amount) : product.minAmount) && (
          <Button
            type="tertiary"
            label={t(isBought ? 'accounts.timeDeposit.newFund.btn.exchange' : 'accounts.actions.moneyIn')}
            onPress={isBought ? exchangeDrawer.show : () => NavigationService.navigateWithParams(Routes.AddMoneyModal)}
          />
        )}
        <TenorList
          tenors={tenors}
          bestRateFrom={threshold === undefined ? undefined : amountWithCurrency(threshold, currency)}
          selectedProductId={product.id}
          rewardType={rewardType}
          onSelectProduct={(productId) => enter({ term: offered.find(({ id }) => id === productId) ?? product })}
        />
        <View style={styles.reward}>
          <RewardButtons
            effectiveRewards={getEffectiveRewards(product, amount, newFundsAmount)}
            denomination={currency}
            rewardType={rewardType}
            setRewardType={(chosen) => enter({ rewardType: chosen })}
            hideCash={!isOffered(TimeDepositInterestType.Cash)}
            hideZephyr={!isOffered(TimeDepositInterestType.Zephyr)}
          />
          {isZephyr ? (
            <TimeDepositBannerV2 product={product} />
          ) : (
            <RateTable
              products={offered}
              currency={currency}
              threshold={threshold}
              onPressRateTable={onPressRateTable}
            />
          )}
        </View>
        <OpeningPromotion products={offered} isZephyr={isZephyr} onPressRates={onPressRateTable} />
        {canRenew && (
          <AutoRenewTDSwitchBox
            title={t('accounts.timeDeposit.opening.autoRenew')}
            value={renews}
            onValueChange={(isOn) => enter({ renews: isOn })}
          />
        )}
      </View>
      <DepositExchangeDrawer drawer={exchangeDrawer} currency={currency} accountId={fromAccount.id} />
      {errorAlert}
      {membership.errorAlert}
    </OpeningStep>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Spacings.M, paddingVertical: Spacings.M, paddingHorizontal: Spacings.L },
  reward: { gap: Spacings.S },
});
