import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { OverflowScroll } from '#/components/campaignPage/OverflowScroll';
import { amountWithCurrency } from '#/components/numbers/money';
import { CvpProgramType, ScratchCardRewardType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  type ScratchCardsPageQuery,
  useScratchCardsPageQuery,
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

type Campaign = NonNullable<ScratchCardsPageQuery['getScratchCardCampaignMetadataById']>;

export function DiscoverScratchCardsScreen({ route: { params } }: ScreenProps<'DiscoverScratchCardsScreen'>) {
  const navigation = useNavigation();
  const t = useTranslation();
  const campaignId = params?.campaignId;
  const { data, isLoading, hasError, refetch } = useQueryState(
    useScratchCardsPageQuery({ variables: { campaignId }, fetchPolicy: 'cache-and-network' }),
    (answer) => answer,
  );
  const campaign = data?.getScratchCardCampaignMetadataById;
  const sentAnimation = campaign?.headerAnimation?.url;
  // A link can outlive the campaign that it names.
  const isOver = !campaign && !isLoading && !hasError;

  function getBody() {
    if (data && campaign) {
      return (
        <Cards
          cards={summarise(data.scratchCards)}
          campaign={campaign}
          others={data.openScratchCardCampaigns.filter(({ id }) => id !== campaign.id)}
          onChoose={(id) => navigation.setParams({ campaignId: id })}
        />
      );
    }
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
        isLoading={!campaign && !isOver && !hasError}
        onRefetch={refetch}
        animatedHeader={(header) => (
          <ScratchCardsAnimatedHeader {...header} {...(sentAnimation ? { lottieSrc: sentAnimation } : undefined)} />
        )}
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

type CardsProps = {
  cards: ReturnType<typeof summarise>;
  campaign: Campaign;
  /** Where else the customer has cards to scratch. */
  others: ScratchCardsPageQuery['openScratchCardCampaigns'];
  onChoose: (campaignId: string) => void;
};

function Cards({ cards, campaign, others, onChoose }: CardsProps) {
  const t = useTranslation();
  const { getLocalisedFormat } = useDayjsi18n();
  const themeType = toScratchCardTheme(campaign.theme);
  const isInMiles = campaign.cvpProgramType === CvpProgramType.Zephyr;
  const { givesCardsUntil, campaignRedemptionPeriodEndsAt: lastDay } = campaign;

  return (
    <>
      <AvailableCards
        themeType={themeType}
        count={cards.cardsCount.unscratched}
        onPress={() => openCards({ campaignId: campaign.id, themeType })}
      />
      {others.map(({ id, cvpProgramType, unscratched }) => (
        <Button
          key={id}
          type="secondary"
          label={t(
            cvpProgramType === CvpProgramType.Zephyr
              ? 'discover.scratchCards.others.miles'
              : 'discover.scratchCards.others.cash',
            { count: unscratched },
          )}
          onPress={() => onChoose(id)}
        />
      ))}
      <RewardProgress
        totalAmount={cards.totalRewardsAmount}
        totalCardsCount={cards.cardsCount.scratched}
        rewardType={isInMiles ? ScratchCardRewardType.ZephyrFlat : ScratchCardRewardType.CashFlat}
      />
      {givesCardsUntil && (
        <Section title={t('discover.scratchCards.more.title')}>
          {campaign.isEnrolmentRequired && !campaign.enrolledAt && (
            <Text type="Label1LightGrey700">{t('discover.scratchCards.more.link')}</Text>
          )}
          <Text type="Label1LightGrey700">
            {t('discover.scratchCards.more.text', {
              date: getLocalisedFormat('dayMonthYear', givesCardsUntil),
              amount: amountWithCurrency(campaign.minimumSpend, 'HKD', 0),
              count: campaign.scratchCardLimitPerCustomer ?? '',
            })}
          </Text>
        </Section>
      )}
      {lastDay && (cards.cardsCount.unscratched > 0 || givesCardsUntil) ? (
        <Text type="Label1LightGrey700">
          {t('discover.scratchCards.deadline', { date: getLocalisedFormat('dayMonthYear', lastDay) })}
        </Text>
      ) : null}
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
