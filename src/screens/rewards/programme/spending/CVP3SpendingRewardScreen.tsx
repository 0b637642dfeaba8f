/*
 * Shows what the card's current programme earns, with buttons to change or choose one and to open
 * a drawer about both. The outer component draws the bar and the scroll view; the inner one reads
 * the data and decides between error, loading wheel and content. Of the unlimited cashback,
 * campaign and earnings hooks it uses only whether they have settled, which holds the content back
 * so that late lines do not push the buttons down.
 */
import '#/domain/rewards/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedTopNavBar';
import { AnimatedTopNavBarAwareScrollView } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsWrapper } from '#/designKit/emptyState/NoItemsWrapper';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { navigateToCVP3Selection, navigateToSpendingBenefit } from '#/domain/rewards/programme/navigation';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { useEarnedThisMonth } from '#/domain/rewards/programme/useEarnedThisMonth';
import { useIsCvpCampaignEnabled } from '#/domain/rewards/programme/useIsCvpCampaignEnabled';
import { useUnlimitedCashbackInfo } from '#/domain/rewards/programme/useUnlimitedCashbackInfo';
import { CvpProgramItem } from './CvpProgramItem';
import { CvpTypeExtraIcon } from './programmePictures';
import { RewardContent } from './RewardContent';

/**
 * Shared by the bar and the page, so that the two have one colour.
 */
const { background } = Colors.Supporting;

/**
 * The bar sits outside the part that loads, so the way back stays on the screen during loading and
 * after an error.
 */
export function CVP3SpendingRewardScreen() {
  const t = useTranslation();
  return (
    <View style={styles.page}>
      <AnimatedTopNavBarController>
        <AnimatedTopNavBar
          order={0}
          leftComponent={BackButtonProps}
          centerComponent={t('cards.cvp3.spendingReward.title')}
          headerBackgroundColor={background}
          animatedItems={['center']}
        />
        <AnimatedTopNavBarAwareScrollView contentContainerStyle={styles.content} style={styles.page}>
          <CVP3SpendingReward />
        </AnimatedTopNavBarAwareScrollView>
      </AnimatedTopNavBarController>
    </View>
  );
}

function CVP3SpendingReward() {
  const t = useTranslation();
  const programmes = useIsVisible();
  const { isLinkedToCredit } = useCurrentLinkedAccount();
  const { data, loading, refetch } = useCvpProgramData();
  const unlimited = useUnlimitedCashbackInfo();
  const offers = useIsCvpCampaignEnabled();
  // An amount of zero counts as an answer, because the wait below tests for undefined. A failed
  // request ends the wait too, so missing earnings do not keep the page on the wheel.
  const earned = useEarnedThisMonth('Cashback');
  // Each adds a line above the buttons.
  const isWaiting = useBriefWait(
    unlimited.isLoading || offers.isLoading || (earned.amount === undefined && !earned.hasError),
  );
  // During a first load data is missing as well, so without the second test the error would show
  // in place of the wheel. With data present, a refetch leads to neither the error nor, by itself,
  // the wheel.
  if (!data && !loading) return <ErrorBlock onRetryPress={refetch} />;
  if (!data || isWaiting) return <LoadingWheel />;

  // Without a programme the page shows the empty state and a primary button to choose; with one,
  // the rewards and a secondary button to change. The drawer's picture is then the cashback one,
  // as the test there is for anything but Zephyr.
  const programme = data.customerCvpProgramType;
  // Returns a press handler, so the result can go straight to onPress. The drawer is hidden first,
  // since this screen may stay mounted beneath the next one and would otherwise still show it on
  // return. open is called without arguments, which keeps the press event out of the navigation
  // functions.
  const leaveFor = (open: () => void) => () => {
    programmes.hide();
    open();
  };

  return (
    <>
      {programme ? (
        <RewardContent data={data} programme={programme} />
      ) : (
        <NoItemsWrapper
          title={t('cards.cvp3.spendingReward.none.title')}
          description={t('cards.cvp3.spendingReward.none.description')}
        />
      )}
      <Button
        label={t(programme ? 'cards.cvp3.spendingReward.change' : 'cards.cvp3.intro.cta')}
        type={programme ? 'secondary' : 'primary'}
        onPress={() => navigateToCVP3Selection()}
      />
      <Button label={t('cards.cvp3.spendingReward.programmes')} type="tertiary" onPress={programmes.show} />
      <ScrollViewDrawer
        title={t('cards.cvp3.spendingReward.programmes')}
        isVisible={programmes.isVisible}
        onDismiss={programmes.hide}
      >
        <View style={styles.picture}>
          <CvpTypeExtraIcon
            isCashback={programme !== CvpProgramType.Zephyr}
            isCardLinkedToCreditAccount={isLinkedToCredit}
          />
        </View>
        <CvpProgramItem
          title={t('cards.cvp3.spendingReward.programmes.cashback')}
          iconName="wallet"
          onPress={leaveFor(navigateToSpendingBenefit)}
        />
        <CvpProgramItem
          title={t('cards.cvp3.spendingReward.programmes.zephyr')}
          iconName="Zephyr"
          onPress={leaveFor(() => NavigationService.navigateWithParams(Routes.ZephyrEntry))}
        />
      </ScrollViewDrawer>
    </>
  );
}

/**
 * flexGrow lets short content fill the height of the view. paddingBottom replaces the general
 * padding on that side, so the spacing is added to the bottom space again there.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background },
  picture: { alignItems: 'center', marginBottom: Spacings.M },
  content: { flexGrow: 1, gap: Spacings.M, padding: Spacings.L, paddingBottom: Theme.bottomSpace + Spacings.L },
});
