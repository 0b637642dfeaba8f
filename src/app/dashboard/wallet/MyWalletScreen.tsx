import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { MY_WALLET_SLIDE_DURATION } from '#/app/dashboard/home/shellAnimation';
import { useDashboardTheme } from '#/app/dashboard/home/useDashboardTheme';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { ThemedGround } from '#/designKit/styleThemes/ThemedGround';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT, Theme } from '#/designKit/theme/Theme';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { CardSpreadContainer } from './CardSpreadContainer';
import {
  CARD_MARGIN,
  CARD_POSITION,
  CARDS_AT_REST,
  FIRST_CARD_HEIGHT,
  OTHER_CARD_HEIGHT,
  SCREEN_HORIZONTAL_PADDING,
} from './cardGeometry';
import { DIGITAL_CARD_ID } from './cardIds';
import { saveCardsOrder } from './cardsOrder';
import { ReorderedCards } from './ReorderedCards';
import { getAfterSpreadCardOffset } from './spreadOffsets';
import { type FeatureCardEntry, useFeatureCards } from './useFeatureCards';
import { WalletCard } from './WalletCard';
import './texts';

const PLACES_WHILE_LOADING = [0, 1, 2, 3];

/** All cards one below the other. To be put in order they lie on one another, so that all of them are in reach. */
export function MyWalletScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { featureCards, isLoading, hasError, refetch } = useFeatureCards();
  const [draft, setDraft] = useState<FeatureCardEntry[]>();
  const isDark = useDashboardTheme() === 'dark';
  useStatusBar(isDark ? 'light-content' : 'dark-content');

  const translateY = useSharedValue(0);
  const isReordering = Boolean(draft);
  const [isStacked, setIsStacked] = useState(false);
  useEffect(() => {
    translateY.set(isReordering ? 0 : 1);
    if (!isReordering) return;
    // The cards can be taken once they lie on one another.
    const timer = setTimeout(() => setIsStacked(true), MY_WALLET_SLIDE_DURATION);
    return () => {
      clearTimeout(timer);
      setIsStacked(false);
    };
  }, [isReordering, translateY]);

  // The payment card leads the wallet and stays where it is.
  const leading = featureCards.filter(({ id }) => id === DIGITAL_CARD_ID);
  const movable = featureCards.filter(({ id }) => id !== DIGITAL_CARD_ID);

  const stop = () => setDraft(undefined);
  function save() {
    if (draft) void dispatch(saveCardsOrder(draft.map(({ id }) => id)));
    stop();
  }
  useBackHandler({ backHandler: stop, isDisabled: !draft });

  const places = isLoading ? PLACES_WHILE_LOADING : featureCards.map((_, index) => index);
  const height = getAfterSpreadCardOffset(places.length, FIRST_CARD_HEIGHT, OTHER_CARD_HEIGHT, CARD_MARGIN);

  return (
    <ThemedGround style={styles.page}>
      <View style={[styles.bar, { marginTop: Theme.useStatusBarHeight() }, draft && styles.together]}>
        {draft ? (
          <>
            <BarButton label={t('common.cta.cancel')} onPress={stop} />
            <BarButton label={t('common.cta.done')} onPress={save} />
          </>
        ) : (
          <>
            <PressableOpacity aria-label={t('common.back')} onPress={() => NavigationService.goBack()}>
              <Icon name="chevronBack" size={24} />
            </PressableOpacity>
            <Text type="H4MediumBlack" role="heading" aria-level={1}>
              {t('dashboard.wallet.title')}
            </Text>
            <BarButton
              label={t('dashboard.wallet.reorder')}
              isDisabled={movable.length < 2 || isLoading || hasError}
              onPress={() => setDraft(movable)}
            />
          </>
        )}
      </View>
      {hasError ? (
        <ErrorBlock imageSize="FULL_PAGE" titleWhenOnline={t('errors.featureCards.title')} onRetryPress={refetch} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {draft && isStacked ? (
            <View>
              {leading.map((card) => (
                <View key={card.id} style={styles.leading}>
                  <WalletCard card={card} isFirst isReordered />
                </View>
              ))}
              <ReorderedCards cards={draft} onChange={setDraft} />
              <View style={styles.hint}>
                <Text type="Label1LightGrey700" textAlign="center">
                  {t('dashboard.wallet.reorder.hint', { count: CARDS_AT_REST - leading.length })}
                </Text>
              </View>
            </View>
          ) : (
            <View style={{ height }}>
              {places.map((index) => {
                const card = featureCards[index];
                return (
                  <CardSpreadContainer
                    key={isLoading ? index : card?.id}
                    index={index}
                    translateY={translateY}
                    isLoading={isLoading}
                  >
                    {card && <WalletCard card={card} isFirst={index === 0} />}
                  </CardSpreadContainer>
                );
              })}
            </View>
          )}
        </ScrollView>
      )}
    </ThemedGround>
  );
}

function BarButton({ label, isDisabled, onPress }: { label: string; isDisabled?: boolean; onPress: () => void }) {
  return (
    <PressableOpacity disabled={isDisabled} onPress={onPress}>
      <Text type={isDisabled ? 'Label1MediumGrey500' : 'Label1MediumBrand'}>{label}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    height: NAV_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SCREEN_HORIZONTAL_PADDING,
  },
  together: { justifyContent: 'flex-end', gap: Spacings.L },
  list: { paddingTop: 10, paddingHorizontal: SCREEN_HORIZONTAL_PADDING, paddingBottom: Spacings.XL },
  // Below the last card, whose face reaches over its place.
  hint: { marginTop: OTHER_CARD_HEIGHT - CARD_POSITION + CARD_MARGIN },
  leading: { height: CARD_POSITION },
});
