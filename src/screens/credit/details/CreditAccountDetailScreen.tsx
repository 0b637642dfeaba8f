import '#/domain/payments/rules/repayment/texts';
import './texts';
import '#/domain/accounts/pickers/texts';
import '../account/texts';
import '../closure/texts';
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { OptionItemView } from '#/components/cardPage/OptionItemView';
import { SectionView } from '#/components/cardPage/SectionView';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { checkDPDBlocked } from '#/domain/credit/account/checkDPDBlocked';
import { type CreditAccountOverview, useCreditAccountBaseData } from '#/domain/credit/account/creditAccountHooks';
import { getUnusedCredit } from '#/domain/credit/account/getUnusedCredit';
import { isCreditAccountOpen } from '#/domain/credit/account/useCreditAccount';
import { useCreditAccountOnCustomerQuery } from '#/domain/credit/credit.generated';
import { navigateToLocList } from '#/domain/credit/navigation/borrowingNavigation';
import { navigateToCreditRepaymentHome } from '#/domain/credit/navigation/repaymentNavigation';
import { navigateToCreditStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import { CreditProgressBar, CreditTileType } from '../account/CreditProgressBar';
import { FpsWithKivCreditIntroDrawer } from '../account/FpsWithKivCreditIntroDrawer';
import { CreditApplicationClosed } from '../home/applicationStates';
import { useToldLimitApplication } from '../limit/limitHooks';
import { CreditTile } from './CreditTile';
import { IncreaseCreditLimit } from './IncreaseCreditLimit';

const open =
  (route: 'CreditRules' | 'RepaymentCalculator' | 'TransferPositiveBalanceFlow' | 'CloseCreditAccountFlow') => () =>
    NavigationService.navigateWithParams(route);

export function CreditAccountDetailScreen() {
  const t = useTranslation();
  const { creditAccount, hasError, refetch } = useCreditAccountBaseData();

  if (hasError && !creditAccount) return <FullscreenError withNavbar refetch={refetch} />;
  return (
    <CardsPage title={t('lending.creditAccountDetailsV2.title')} onPullToRefresh={[refetch]}>
      {creditAccount === undefined && <LoadingAccountList count={3} sidePadding={0} />}
      {creditAccount === null && <CreditApplicationClosed />}
      {creditAccount && <Details account={creditAccount} />}
    </CardsPage>
  );
}

function Details({ account }: { account: CreditAccountOverview }) {
  const t = useTranslation();
  const fpsDrawer = useIsVisible();
  const { hasHiddenAccountBalance: isHidden } = useHideAccountBalance();
  const { loanOutstandingBalance, availableBalance, positiveBalance } = account.balances;
  const creditUsed = account.balances.outstandingBalance.amount;
  const loanLeft = account.balances.owedOnLoans.amount;
  const setAside = account.balances.heldForApplications.amount;
  const boosted = Decimal.add(loanLeft, setAside).minus(loanOutstandingBalance.amount).toNumber();
  const isOpen = isCreditAccountOpen(account);
  // What the limit's card has to say pushes down the rows below it.
  const { isLoading } = useToldLimitApplication();
  const limit = useCreditAccountOnCustomerQuery();
  const isWaiting = useBriefWait(isLoading || (limit.loading && !limit.data));
  const shown = (amount: number) => (isHidden ? HIDDEN_AMOUNT : inHkd(amount));

  function describeAvailable() {
    if (!isOpen) return t('accounts.pendingToClose.pill');
    if (checkDPDBlocked(account.creditAccountDpd)) return t('lending.creditAccountDetailsV2.onHold');
    return t('lending.creditAccountDetailsV2.available', { amount: shown(availableBalance.amount) });
  }

  return (
    <>
      <View style={styles.header}>
        <CreditUsedHeader creditUsed={Decimal.add(creditUsed, loanLeft).toNumber()} isHidden={isHidden} />
        <CreditProgressBar
          isHidden={isHidden}
          creditUsed={creditUsed}
          loanLeft={loanOutstandingBalance.amount}
          availableToSpend={getUnusedCredit(account)}
        />
        <Text type="Label2LightGrey700" textAlign="center">
          {describeAvailable()}
        </Text>
        {setAside > 0 && (
          <Text type="Label2LightGrey700" textAlign="center">
            {t('lending.creditAccountDetailsV2.setAside', { amount: shown(setAside) })}
          </Text>
        )}
        {boosted > 0 && (
          <Text type="Label2LightGrey700" textAlign="center">
            {t('lending.creditAccountDetailsV2.boosted', { amount: shown(boosted) })}
          </Text>
        )}
      </View>
      <View style={styles.tiles}>
        <CreditTile
          type={CreditTileType.CREDIT}
          amount={shown(creditUsed)}
          onPress={() => navigateToCreditRepaymentHome()}
        />
        <CreditTile
          type={CreditTileType.LOAN}
          amount={shown(loanLeft)}
          onPress={
            loanLeft + setAside > 0 ? navigateToLocList : () => NavigationService.navigateWithParams(Routes.LoanHubHome)
          }
        />
      </View>
      {isWaiting && <LoadingAccountList count={3} sidePadding={0} />}
      <View style={isWaiting ? styles.waiting : styles.rows}>
        {isOpen && !account.isDrp && <IncreaseCreditLimit limit={account.creditLimit} format={shown} />}
        <SectionView>
          {positiveBalance.amount > 0 && (
            <OptionItemView
              iconName="moneyMove"
              label={t('lending.creditAccountDetailsV2.moveOut', { amount: shown(positiveBalance.amount) })}
              onPress={open(Routes.TransferPositiveBalanceFlow)}
            />
          )}
          <OptionItemView
            iconName="statement"
            label={t('lending.creditAccount.statements')}
            onPress={() => navigateToCreditStatementsScreen()}
          />
          <OptionItemView
            iconName="recurring"
            label={t('lending.credit.rules.label')}
            onPress={open(Routes.CreditRules)}
          />
          <OptionItemView
            iconName="calculator"
            label={t('lending.repaymentCalculator.title')}
            onPress={open(Routes.RepaymentCalculator)}
          />
          <OptionItemView iconName="bankTransfer" label={t('lending.checkAlso.fps.title')} onPress={fpsDrawer.show} />
          {isOpen && (
            <OptionItemView
              iconName="close"
              label={t('lending.credit.close.title')}
              onPress={open(Routes.CloseCreditAccountFlow)}
            />
          )}
        </SectionView>
      </View>
      <FpsWithKivCreditIntroDrawer modal={fpsDrawer} />
    </>
  );
}

function CreditUsedHeader({ creditUsed, isHidden }: { creditUsed: number; isHidden: boolean }) {
  const t = useTranslation();
  const amount = creditUsed === 0 ? 0 : -Math.abs(creditUsed);
  return (
    <View style={styles.used}>
      <Text type="Label1LightGrey700">{t('lending.creditAccountDetailsV2.creditUsedHeader')}</Text>
      <Amount fontSize="l" amount={isHidden ? HIDDEN_AMOUNT : amount} currencyLabel={CurrencyCode.HKD} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacings.SM, marginBottom: Spacings.S },
  used: { alignItems: 'center' },
  rows: { gap: Spacings.L },
  waiting: { display: 'none' },
  tiles: { flexDirection: 'row', gap: Spacings.SM },
});
