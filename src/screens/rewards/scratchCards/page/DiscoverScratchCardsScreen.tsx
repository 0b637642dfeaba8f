import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { OverflowScroll } from '#/components/campaignPage/OverflowScroll';
import { amountWithCurrency } from '#/components/numbers/money';
import { CvpProgramType, ScratchCardRewardType } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  type GetScratchCardCampaignMetadataByIdQuery,
  useGetScratchCardCampaignMetadataByIdQuery,
  useScratchCardsQuery,
} from '#/domain/rewards/scratchCards/scratchCards.generated';
import { summarise } from '#/domain/rewards/scratchCards/summary';
import { ScratchCardTheme, toScratchCardTheme } from '../cards/ScratchCardTheme';
import { AvailableCards } from './AvailableCards';
import { RewardProgress } from './RewardProgress';
import { ScratchCardsAnimatedHeader } from './ScratchCardsAnimatedHeader';
import { ScratchCardsTermsAndConditions } from './ScratchCardsTermsAndConditions';
import { ScratchCardsTopBar } from './ScratchCardsTopBar';
import { Section } from './Section';
import './texts';

type Campaign = NonNullable<GetScratchCardCampaignMetadataByIdQuery['getScratchCardCampaignMetadataById']>;

export function DiscoverScratchCardsScreen({ route: { params } }: ScreenProps<'DiscoverScratchCardsScreen'>) {
  const t = useTranslation();
  const campaignId = params?.campaignId;
  const cards = useQueryState(
    useScratchCardsQuery({ variables: { campaignId }, fetchPolicy: 'cache-and-network' }),
    ({ scratchCards }) => summarise(scratchCards),
  );
  const campaign = useQueryState(
    useGetScratchCardCampaignMetadataByIdQuery({ variables: { id: campaignId } }),
    (data) => data.getScratchCardCampaignMetadataById,
  );
  const { hasError, refetch } = combineQueries(cards, campaign);
  // A link can outlive the campaign that it names.
  const isOver = !campaign.data && !campaign.isLoading && !campaign.hasError;
  const isReady = cards.data !== undefined && campaign.data !== undefined;

  function getBody() {
    if (cards.data && campaign.data) return <Cards cards={cards.data} campaign={campaign.data} />;
    if (hasError) return <ErrorBlock onRetryPress={refetch} />;
    if (!isOver) return <Loading />;
    return (
      <NoItemsView
        imageType="promotions"
        title={t('discover.scratchCards.over.title')}
        description={t('discover.scratchCards.over.description')}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <ScratchCardsTopBar onPressBack={NavigationService.goBack} />
      <OverflowScroll
        isLoading={!isReady && !isOver && !hasError}
        onRefetch={refetch}
        animatedHeader={(header) => <ScratchCardsAnimatedHeader {...header} />}
        contentContainerStyle={styles.content}
      >
        {getBody()}
      </OverflowScroll>
    </View>
  );
}

const FESTIVALS: readonly ScratchCardTheme[] = [
  ScratchCardTheme.Christmas,
  ScratchCardTheme.CNY,
  ScratchCardTheme.CNY26,
];

function openCards(params: ParamsOf<'ScratchCardsRedeemScreen'> & { themeType: ScratchCardTheme }) {
  const isFestival = FESTIVALS.includes(params.themeType);
  NavigationService.navigateWithParams(
    isFestival ? Routes.ScratchCardsRedeemScreenV2 : Routes.ScratchCardsRedeemScreen,
    params,
  );
}

function Cards({ cards, campaign }: { cards: ReturnType<typeof summarise>; campaign: Campaign }) {
  const t = useTranslation();
  const { getLocalisedFormat } = useDayjsi18n();
  const themeType = toScratchCardTheme(campaign.theme);
  const isInMiles = campaign.cvpProgramType === CvpProgramType.Zephyr;
  const endsAt = campaign.campaignRedemptionPeriodEndsAt;
  // It ends as the day after its last begins.
  const lastDay = endsAt && new Date(Date.parse(endsAt) - 1);

  return (
    <>
      <AvailableCards
        themeType={themeType}
        count={cards.cardsCount.unscratched}
        onPress={() => openCards({ campaignId: campaign.id, themeType })}
      />
      <RewardProgress
        totalAmount={cards.totalRewardsAmount}
        totalCardsCount={cards.cardsCount.scratched}
        rewardType={isInMiles ? ScratchCardRewardType.ZephyrFlat : ScratchCardRewardType.CashFlat}
      />
      <Section title={t('discover.scratchCards.more.title')}>
        <Text type="Label1LightGrey700">
          {t('discover.scratchCards.more.text', {
            amount: amountWithCurrency(campaign.minimumSpend, 'HKD', 0),
            count: campaign.scratchCardLimitPerCustomer ?? '',
          })}
        </Text>
        {lastDay ? (
          <Text type="Label1LightGrey700">
            {t('discover.scratchCards.deadline', { date: getLocalisedFormat('dayMonthYear', lastDay) })}
          </Text>
        ) : null}
      </Section>
      <ScratchCardsTermsAndConditions />
    </>
  );
}

const Loading = () => (
  <>
    <RectangleLoadingSkeleton width="100%" height={168} borderRadius="xl" />
    <RectangleLoadingSkeleton width="100%" height={56} borderRadius="l" />
    <RectangleLoadingSkeleton width="100%" height={128} borderRadius="xl" />
  </>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { gap: Spacings.L, paddingHorizontal: Spacings.L },
});
