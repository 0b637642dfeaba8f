import '#/domain/cards/spendingAccount/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import type { ActivationSource } from '#/domain/cards/activation/ActivationSource';
import type { Card } from '#/domain/cards/data/cardQueries';
import { useCardInfo } from '#/domain/cards/data/useCardInfo';
import { CardMarks } from '#/domain/cards/face/CardMarks';
import { DigitalCard, MAIN_CARD_WIDTH } from '#/domain/cards/face/DigitalCard';
import { CardFloatingButton, CardMessage, SlidableViewDetailsButton } from './cardControls';
import { ErrorCard } from './ErrorCard';
import { type IdleReason, useIdleCard } from './idleCard';
import { BlurCardOverlay, PreloadingOverlay } from './overlays';
import { useSpendingAccount } from './useSpendingAccount';
import './texts';

/** The main card in whichever state it is. Nothing when the customer has none. */
export function MainCardV2({ source = 'CardHub' }: { source?: ActivationSource }) {
  const t = useTranslation();
  const { mainCard: card, isLoading, hasError, refetch } = useCardInfo();
  const describeIdle = useIdleCard(source);

  if (card) {
    const idle = describeIdle(card);
    return (
      <DigitalCard cardType={card.productRef}>
        {idle ? <IdleFace card={card} {...idle} /> : <SlidingFace card={card} />}
      </DigitalCard>
    );
  }
  if (hasError) {
    return (
      <ErrorCard
        title={t('cards.card.errorOverlay.title')}
        subtitle={t('cards.card.errorOverlay.subtitle')}
        onRetry={refetch}
      />
    );
  }
  if (!isLoading) return null;
  return (
    <DigitalCard>
      <PreloadingOverlay />
    </DigitalCard>
  );
}

type IdleProps = { card: Card; reason: IdleReason; action: { label: string; onPress: () => void } };

function IdleFace({ card, reason, action }: IdleProps) {
  const t = useTranslation();
  return (
    <BlurCardOverlay cardType={card.productRef} isBlocked={card.isBlocked}>
      <CardMessage
        theme="dark"
        title={t(`cards.card.${reason}`)}
        hint={t('cards.card.endsIn', { last4: card.last4 })}
        retryBtnLabel={action.label}
        onRetry={action.onPress}
      />
    </BlurCardOverlay>
  );
}

/** The account behind the card slides in over its face. */
function SlidingFace({ card }: { card: Card }) {
  const t = useTranslation();
  const { isLinkedToCredit, isLoading, summary } = useSpendingAccount();
  const isUnread = isLoading && !summary;
  const available = useDisplayAmount(summary?.availableBalance);
  const spent = useDisplayAmount(summary && Math.abs(summary.creditSpent));
  const account = t(isLinkedToCredit ? 'cards.account.credit' : 'cards.account.main');
  const [showsAccount, setShowsAccount] = useState(false);

  // 1 with the face in view, -1 with the account.
  const iconScaleValue = useSharedValue(1);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: ((iconScaleValue.get() + 1) / 2) * MAIN_CARD_WIDTH }],
  }));

  function toggle() {
    iconScaleValue.set(withTiming(showsAccount ? 1 : -1, { duration: Theme.duration.calm }));
    setShowsAccount(!showsAccount);
  }

  return (
    <>
      <CardMarks label={account} />
      <View style={styles.number}>
        <Text
          type="H4MediumWhite"
          role="img"
          aria-label={t('cards.card.endsIn', { last4: card.last4 })}
          hasTabularFigures
          allowFontScaling={false}
        >
          {`••••  ${card.last4}`}
        </Text>
      </View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.layer, slide]}>
        <BlurCardOverlay cardType={card.productRef} isBlocked={false}>
          {showsAccount && (
            <View style={styles.account}>
              <Text type="Label2LightWhite" allowFontScaling={false}>
                {t('cards.card.available')}
              </Text>
              <Text type="H3BoldWhite" hasTabularFigures allowFontScaling={false}>
                {isUnread ? '–' : available}
                {summary && (
                  <Text type="Label1LightWhite" allowFontScaling={false}>
                    {` ${summary.currency}`}
                  </Text>
                )}
              </Text>
              <Text type="Label2LightWhite" mt="XS" allowFontScaling={false}>
                {isLinkedToCredit ? t('cards.card.spent', { amount: isUnread ? '–' : spent }) : account}
              </Text>
            </View>
          )}
        </BlurCardOverlay>
      </Animated.View>
      <CardFloatingButton
        theme="dark"
        renderActionButton={() => (
          <SlidableViewDetailsButton
            label={t(showsAccount ? 'cards.card.showFace' : 'cards.card.showAccount')}
            iconScaleValue={iconScaleValue}
            onPress={toggle}
            theme="dark"
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  number: { position: 'absolute', left: Spacings.M, bottom: Spacings.ML },
  layer: { overflow: 'hidden', backgroundColor: Colors.Gradients.DarkBlue },
  account: { paddingLeft: 28 },
});
