import '#/domain/cards/spendingAccount/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { ASPECT_RATIO } from '#/designKit/card/cardPicture';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { CardMarks } from '#/domain/cards/face/CardMarks';
import type { IdleReason } from '#/screens/cards/face/idleCard';
import { ErrorOverlay } from '#/screens/cards/face/overlays';
import '#/screens/cards/face/texts';

const DETAIL_TOP = 71;

export type DigitalCardDetailProps = {
  hasError: boolean;
  lockReason?: IdleReason;
  /** What ends the lock. */
  action?: { label: string; onPress: () => void };
  onRetry: () => void;
  last4?: string;
  isLinkedToCredit: boolean;
  /** The card, or the account behind it, is still on its way. */
  isLoading: boolean;
  /** In HKD. */
  available?: number;
  /** With credit only. */
  spent?: number;
};

/** What lies over the payment card's face: its account, and what can be spent with it. */
export function DigitalCardDetail(props: DigitalCardDetailProps) {
  const t = useTranslation();
  const { hasError, lockReason, action, onRetry, last4 = '', isLinkedToCredit } = props;

  if (hasError) {
    return (
      <ErrorOverlay>
        <Message
          title={t('cards.card.errorOverlay.title')}
          hint={t('cards.card.errorOverlay.subtitle')}
          action={{ label: t('cards.card.errorOverlay.buttonTitle'), onPress: onRetry }}
        />
      </ErrorOverlay>
    );
  }
  if (lockReason) {
    return (
      // Only the action is pressed here. Everywhere else it is the card beneath.
      <View pointerEvents="box-none" style={styles.locked}>
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <CardMarks />
        </View>
        <Message
          isOnDark
          title={t(`cards.card.${lockReason}`)}
          hint={t('cards.card.endsIn', { last4 })}
          action={action}
        />
      </View>
    );
  }
  const account = t(isLinkedToCredit ? 'cards.account.credit' : 'cards.account.main');
  return (
    <View style={StyleSheet.absoluteFill}>
      <CardMarks label={last4 && `${account}  ••${last4}`} />
      <Figures {...props} />
    </View>
  );
}

function Figures({ isLoading, available, spent }: DigitalCardDetailProps) {
  const t = useTranslation();
  const availableAmount = useDisplayAmount(available);
  const spentAmount = useDisplayAmount(spent);

  return (
    <View style={styles.detail}>
      <View>
        <Text type="Label2LightWhite" allowFontScaling={false}>
          {t('cards.card.available')}
        </Text>
        {isLoading ? (
          <RectangleLoadingSkeleton width={120} height={20} borderRadius="circular" />
        ) : (
          <Text type="H3BoldWhite" hasTabularFigures allowFontScaling={false}>
            {availableAmount}
            {available !== undefined && (
              <Text type="Label1LightWhite" allowFontScaling={false}>
                {' HKD'}
              </Text>
            )}
          </Text>
        )}
      </View>
      {spent !== undefined && (
        <Text type="Label2LightWhite" hasTabularFigures allowFontScaling={false} textAlign="right">
          {t('cards.card.spent', { amount: spentAmount })}
        </Text>
      )}
    </View>
  );
}

type MessageProps = { title: string; hint: string; action: DigitalCardDetailProps['action']; isOnDark?: boolean };

function Message({ title, hint, action, isOnDark = false }: MessageProps) {
  return (
    <View pointerEvents="box-none" style={[styles.detail, styles.message]}>
      <View pointerEvents="none" style={styles.words}>
        <Text type={isOnDark ? 'H4BoldWhite' : 'H4BoldBlack'} allowFontScaling={false} numberOfLines={2}>
          {title}
        </Text>
        <Text type={isOnDark ? 'Label2LightWhite' : 'Label2LightBlack'} allowFontScaling={false} numberOfLines={1}>
          {hint}
        </Text>
      </View>
      {action && <Button size="SM" type="secondary" theme={isOnDark ? 'dark' : 'light'} {...action} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the face, which a narrow phone makes lower than its place.
  locked: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    aspectRatio: ASPECT_RATIO,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: colorOfOpacity(Colors.Primary.black, 0.45),
  },
  detail: {
    position: 'absolute',
    top: DETAIL_TOP,
    left: Spacings.M,
    right: Spacings.M,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: Spacings.S,
  },
  message: { alignItems: 'center' },
  words: { flex: 1 },
});
