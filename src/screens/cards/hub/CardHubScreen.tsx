import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { useIsInTime } from '#/components/hooks/useBriefWait';
import { ActivityType } from '#/core/graphql/schema.generated';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsWrapper } from '#/designKit/emptyState/NoItemsWrapper';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { ActivityListCard, useCardActivities } from '#/domain/activities/list/ActivityListCard';
import { useFreshCards } from '#/domain/cards/data/useCardInfo';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { Notices } from '#/domain/cards/notices/Notices';
import { LoadingNoticeTray } from '#/domain/cards/notices/NoticeTray';
import { useNoticePlaces } from '#/domain/cards/notices/useNoticePlaces';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { useIsCvpCampaignEnabled } from '#/domain/rewards/programme/useIsCvpCampaignEnabled';
import { CardPage } from '../CardPage';
import { MainCardV2 } from '../face/MainCardV2';
import { FeeWaiverCampaigns } from '../feeWaiver/FeeWaiverCampaigns';
import { HeaderPattern } from './HeaderPattern';
import { HubProducts, PRODUCT_SIZE } from './HubProducts';
import { LoadingActivity, LoadingCardHub } from './LoadingCardHub';
import { RewardEntryCard } from './RewardEntryCard';
import './texts';

const CARD_ACTIVITY = {
  activityTypes: [
    ActivityType.MerchantCardTransaction,
    ActivityType.RefundCardTransaction,
    ActivityType.LocalCashWithdrawal,
    ActivityType.OverseasCashWithdrawal,
  ],
};

export function CardHubScreen() {
  const t = useTranslation();
  useFreshCards();
  const { mainCard, isLoading, hasError, isLinkedToCredit } = useCurrentLinkedAccount();
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);
  const notices = useNoticePlaces(!isLoading);
  const { data: programme, loading: isProgrammeLoading } = useCvpProgramData();
  // A new customer's rewards have a remark that rests on the offers.
  const { isLoading: areOffersLoading } = useIsCvpCampaignEnabled();
  const areRewardsLoading =
    isProgrammeLoading || (Boolean(programme?.freeProgramSelectionUntilDate) && areOffersLoading);
  // Notices and rewards stand above what everybody has, and would push it away from a finger.
  const areRewardsInTime = useIsInTime(areRewardsLoading, !isLoading);
  const { isWaiting } = notices;
  const isWaitingForRewards = areRewardsInTime === undefined || isWaiting;
  const { isLoading: areActivitiesLoading } = useCardActivities(CARD_ACTIVITY);
  const hasNoCard = !mainCard && !isLoading && !hasError;

  return (
    <CardPage title={t('cards.hub.title')}>
      {hasNoCard ? (
        <View style={styles.noCard}>
          <NoItemsWrapper title={t('cards.hub.noCard.title')} description={t('cards.hub.noCard.description')} />
        </View>
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={clearOfTabBar}>
          <SafeLinearGradient
            colors={[Colors.Supporting.background, Colors.Supporting.selection]}
            style={styles.header}
          >
            <HeaderPattern />
            <View style={styles.card}>
              <MainCardV2 />
            </View>
            {isWaiting ? <LoadingNoticeTray /> : <Notices notices={notices.onTop} sourceScreen={Routes.CardHub} />}
          </SafeLinearGradient>
          {isWaiting ? <LoadingCardHub /> : <HubProducts isLinkedToCredit={isLinkedToCredit} />}
          {isWaitingForRewards && !isWaiting && <LoadingActivity />}
          {/* Asks along with the card, and shows when the card has answered. */}
          <View style={isWaitingForRewards ? styles.waiting : styles.activity}>
            <CardsInTurn>
              <Turn isSettled={!areRewardsLoading} asksAhead>
                <RewardEntryCard />
              </Turn>
              <Turn isSettled={!areActivitiesLoading}>
                <ActivityListCard filter={CARD_ACTIVITY} />
              </Turn>
              <Turn isSettled asksAhead>
                <FeeWaiverCampaigns />
              </Turn>
              <Turn isSettled={notices.isBelowSettled}>
                {notices.below.length > 0 && (
                  <View style={styles.late}>
                    <Notices notices={notices.below} sourceScreen={Routes.CardHub} />
                  </View>
                )}
              </Turn>
            </CardsInTurn>
          </View>
        </ScrollView>
      )}
    </CardPage>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: PRODUCT_SIZE / 2 },
  card: { paddingTop: Spacings.M, paddingBottom: Spacings.XL },
  noCard: { marginTop: Spacings.XXL },
  activity: { gap: Spacings.L, marginTop: Spacings.L, marginHorizontal: Spacings.L },
  // A tray brings its own margins.
  late: { marginHorizontal: -Spacings.L, marginBottom: -Spacings.L },
  waiting: { display: 'none' },
});
