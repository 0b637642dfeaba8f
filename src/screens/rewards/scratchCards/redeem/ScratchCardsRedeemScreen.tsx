/*
 * Runs the scratching of a customer's cards, from loading them to sharing a prize. Two exported
 * screens differ only in their dark flag and share a loader, which waits for the cards before
 * mounting the page. The page passes redeem to useScratchCardsState, whose stackState and card
 * lists then drive the titles, the pile and the footer. Presses, swipes and the pile's ready
 * signal go back to that hook, so the page keeps no card state of its own.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { ScratchCardRewardType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { OverflowScrollTopBar } from '#/designKit/campaignTemplate/OverflowScrollTopBar';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT, Theme } from '#/designKit/theme/Theme';
import { useScratchCardsQuery } from '#/domain/rewards/scratchCards/scratchCards.generated';
import { isNotScratched, type ScratchCardRecord } from '#/domain/rewards/scratchCards/summary';
import type { ScratchCardTheme } from '../cards/ScratchCardTheme';
import { CardStack } from './CardStack';
import { HintSwipeLeft, HintTap, ScreenTitle } from './RedeemTexts';
import { GRADIENT_COLORS } from './redeemStyles';
import './texts';
import { useRedeemScratchCard } from './useRedeemScratchCard';
import { useScratchCardsLayoutV2 } from './useScratchCardsLayoutV2';
import { useScratchCardsState } from './useScratchCardsState';
import { useViewShot } from './useViewShot';

type RedeemParams = { campaignId?: string; themeType?: ScratchCardTheme };

/**
 * The flag comes after the route params, so a param cannot override it.
 */
export const ScratchCardsRedeemScreen = ({ route }: ScreenProps<'ScratchCardsRedeemScreen'>) => (
  <RedeemLoader {...route.params} isDark={false} />
);

/** The dark form, for the cards of a festival. */
export const ScratchCardsRedeemScreenV2 = ({ route }: ScreenProps<'ScratchCardsRedeemScreenV2'>) => (
  <RedeemLoader {...route.params} isDark />
);

/** Behind the cards only, so that the texts around them stay easy to read. */
const GLOW = [Colors.Primary.white, ...GRADIENT_COLORS, Colors.Primary.white];
/**
 * Stops pair by position with the four colours of GLOW: white up to 15%, the two tints at 40% and
 * 55%, white again from 75%. Another entry in GRADIENT_COLORS needs another stop here.
 */
const GLOW_STOPS = [0.15, 0.4, 0.55, 0.75] as const;

type Props = RedeemParams & { isDark: boolean };

function RedeemLoader(props: Props) {
  const { campaignId } = props;
  // The network-only policy asks the server instead of answering from the cache, where a card
  // scratched since could still look unscratched.
  const cards = useQueryState(
    useScratchCardsQuery({ variables: { campaignId }, fetchPolicy: 'network-only' }),
    ({ scratchCards }) => scratchCards,
  );
  // Data is checked first, so cards already loaded win over an error. An empty list is truthy too
  // and reaches the page, which has a title for it.
  if (cards.data) return <RedeemPage {...props} cards={cards.data} />;
  if (cards.hasError) return <FullscreenError withNavbar refetch={cards.refetch} />;
  return <FullscreenLoadingWheel withNavbar />;
}

/**
 * Mounted only once the cards are there, so the hooks below can rely on a list from their first
 * run.
 */
function RedeemPage({ cards, campaignId, themeType, isDark }: Props & { cards: readonly ScratchCardRecord[] }) {
  const t = useTranslation();
  const { submission, redeem } = useRedeemScratchCard(campaignId);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { viewShotRef, share } = useViewShot();
  // Only unscratched cards enter the pile; redeem is handed over here and not called by the page
  // itself.
  const stack = useScratchCardsState({ unscratchedCards: cards.filter(isNotScratched), themeType, onRedeem: redeem });
  const { stackState, scratchedCard, cardsLeft, cardsToRender, isStackDisabled } = stack;
  const layout = useScratchCardsLayoutV2(stackState);

  const isRevealed = stackState === 'scratched';
  // This one flag enables the pan, shows the swipe hint and switches the main button between next
  // and done, so the three cannot disagree.
  const canSwipe = isRevealed && !isStackDisabled;

  // The order of the checks matters: an empty count wins even while a scratched card is set, and a
  // scratched card wins over the count of those left. The empty title has no subtitle.
  function getTitles() {
    if (cardsLeft === 0) return { title: t('discover.scratchCardsRedeem.empty.title'), subtitle: '' };
    if (scratchedCard) {
      const isInMiles = scratchedCard.rewardType === ScratchCardRewardType.ZephyrFlat;
      return {
        title: t('discover.scratchCardsRedeem.wonTitle'),
        subtitle: t(`discover.scratchCardsRedeem.paid.${isInMiles ? 'miles' : 'cash'}`),
      };
    }
    // One card left has its own wording; 3 left uses the plural text with count 3.
    return {
      title: t('discover.scratchCardsRedeem.title'),
      subtitle:
        cardsLeft === 1
          ? t('discover.scratchCardsRedeem.left.one')
          : t('discover.scratchCardsRedeem.left.many', { count: cardsLeft }),
    };
  }

  // The ref spans the title and the pile but neither the top bar nor the footer; collapsable is
  // off so that Android keeps a native view for it. A failed press is caught here and opens the
  // alert, as nothing awaits the promise. The footer shows the buttons after a reveal, the tap
  // hint while cards are left, and otherwise nothing. Its test is cardsLeft > 0 because a bare 0
  // would be rendered as text outside a Text, which React Native rejects.
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <SafeLinearGradient
        colors={isDark ? Gradients.Main.S5PurpleBlue : GLOW}
        locations={isDark ? undefined : GLOW_STOPS}
        useAngle
        angle={180}
        style={styles.page}
      >
        <OverflowScrollTopBar theme={isDark ? 'light' : 'dark'} onPressBack={NavigationService.goBack} />
        <View ref={viewShotRef} collapsable={false} style={styles.middle}>
          <Animated.View style={layout.titleAnimatedStyle}>
            <ScreenTitle {...getTitles()} isDark={isDark} />
          </Animated.View>
          <CardStack
            cards={cardsToRender}
            scratchedCard={scratchedCard}
            canSwipe={canSwipe}
            onPress={(card) =>
              void stack
                .handlePress(card)
                .catch((error) => openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) }))
            }
            onSwipe={stack.handleSwipe}
            onReady={stack.handleStackReady}
          />
        </View>
        <View style={styles.footer}>
          {isRevealed ? (
            <Animated.View style={[styles.buttons, layout.footerAnimatedStyle]}>
              {canSwipe && <HintSwipeLeft isDark={isDark} />}
              <Button
                type="primary"
                label={t(canSwipe ? 'discover.scratchCardsRedeem.next' : 'common.cta.done')}
                onPress={canSwipe ? stack.handleSwipe : NavigationService.goBack}
              />
              <Button
                type="tertiary"
                theme={isDark ? 'dark' : 'light'}
                label={t('discover.scratchCardsRedeem.share')}
                onPress={() => void share()}
              />
            </Animated.View>
          ) : (
            cardsLeft > 0 && (
              <Animated.View style={layout.hintAnimatedStyle}>
                <HintTap isDark={isDark} />
              </Animated.View>
            )
          )}
        </View>
      </SafeLinearGradient>
      {errorAlert}
    </SubmissionFrame>
  );
}

/**
 * The footer reserves 200 even when empty, so the middle does not stretch into its place. The top
 * padding leaves room for the navigation bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: NAV_BAR_HEIGHT + Spacings.XL, paddingBottom: Theme.bottomSpace },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  footer: { minHeight: 200, justifyContent: 'center', paddingHorizontal: Spacings.L },
  buttons: { gap: Spacings.S },
});
