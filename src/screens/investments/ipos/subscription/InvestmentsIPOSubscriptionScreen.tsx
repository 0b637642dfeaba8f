/*
 * Loads an offering and the customer's deposit accounts, and decides which of four views to show:
 * loading, closed, error or the form. The checks run in that order, and the form is reached only
 * with both the offering and the accounts at hand. The same top bar heads each view.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useFirstValue } from '#/components/hooks/useFirstValue';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { ApplicationsClosed } from '../detail/ApplicationsClosed';
import { useIpoDetail } from '../detail/useIpoDetail';
import { isCompletedByStatus } from '../ipoStatuses';
import { InvestmentsIPOSubscriptionView } from './InvestmentsIPOSubscriptionView';

export function InvestmentsIPOSubscriptionScreen({ route }: ScreenProps<'InvestmentsIPOSubscription'>) {
  const t = useTranslation();
  const ipo = useIpoDetail({ ipoId: route.params.ipoId });
  const accounts = useDepositAccounts();
  const { ipoDetail, refetch } = ipo;
  // A refresh that fails must not take the form, or what became of an application, off the screen.
  const firstRead = useFirstValue(accounts.customer);
  // The current accounts come first; the first ones read step in when a later read leaves none.
  const customer = accounts.customer ?? firstRead;

  // Until the offering is known the bar has no title, but the back button is there from the start.
  const topBar = (
    <TopNavBar
      leftComponent={BackButtonProps}
      centerComponent={
        ipoDetail && t('investments.ipo.subscription.title', { ticker: formatStockTitle(ipoDetail.ipo.ric) })
      }
    />
  );

  // The accounts are read again only if they are missing. Otherwise the second entry is false,
  // which Promise.all passes through like a finished result.
  const retry = () => Promise.all([ipo.onPressErrorRetry(), !customer && accounts.refetch()]);

  if (ipo.isLoading || (accounts.isLoading && !customer)) {
    return (
      <View style={styles.screen}>
        {topBar}
        <FullscreenLoadingWheel />
      </View>
    );
  }
  // It may have closed while the customer read about it, or while the form was open. An application stands then.
  if (ipo.hasEnded || (ipoDetail && isCompletedByStatus(ipoDetail.status, InvestmentIpoStatus.ClosedProcessing))) {
    // Available and Applied stand before ClosedProcessing in the sequence and get past this check;
    // PostAllotment and Listed stop here too. It comes ahead of the error check, so a closed
    // offering is reported as closed even when the accounts could not be read.
    return (
      <View style={[styles.screen, styles.closed]}>
        {topBar}
        <ApplicationsClosed />
      </View>
    );
  }
  // Past this point both the offering and the customer are present, which the form's props rely
  // on.
  if (ipo.hasScreenError || !ipoDetail || !customer) {
    return (
      <View style={styles.screen}>
        {topBar}
        <FullscreenError refetch={retry} />
      </View>
    );
  }
  return (
    <InvestmentsIPOSubscriptionView
      ipoApplicationDetail={ipoDetail}
      accounts={customer}
      refetchIpoDetail={refetch}
      topBar={topBar}
    />
  );
}

/**
 * The closed style follows screen in the style array, so its white replaces the background colour.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  closed: { backgroundColor: Colors.Primary.white },
});
