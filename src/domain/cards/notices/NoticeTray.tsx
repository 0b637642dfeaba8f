/*
 * Draws one notice as a white card with its image and words and, if it carries a `walletCardId`,
 * the wallet button of the platform. Opening and dismissing are separate presses, and each is
 * there only if the notice has the callback for it. When there are more notices, two faded copies
 * behind the card and a link below it stand for them. `LoadingNoticeTray` uses the same card
 * styles for a placeholder. The texts are imported for their effect alone, so that the words are
 * defined before `t` looks them up.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { OSTypes } from '#/platform/device/operatingSystem';
import { getWalletPlatform } from '#/platform/phoneWallet/getWalletPlatform';
import { AddToGooglePayButton, ApplePayButton } from '../phoneWallet/walletButtons';
import type { CardNotice } from './CardNotice';

const IMAGE_SIZE = 64;
const LOADING_CIRCLE_SIZE = 48;

type Props = { notice: CardNotice; sourceScreen: RouteName; count?: number };

/** One notice. With a `count` above 1 the others lie behind it, and a link leads to their list. */
export function NoticeTray({ notice, sourceScreen, count = 1 }: Props) {
  const t = useTranslation();
  // `count` includes the notice on show: with 3 the link reads "See all 3 notices". The number of
  // copies stays at two, however many notices there are.
  const isStacked = count > 1;
  // In the list the tray's own margins are dropped, so the spacing there is up to the page.
  const isInList = sourceScreen === Routes.NoticeTrayList;
  const { image, title, text, onPress, onDismiss, walletCardId } = notice;
  // Every platform other than iOS gets the Google button.
  const WalletButton = getWalletPlatform() === OSTypes.Ios ? ApplePayButton : AddToGooglePayButton;

  // Kept in a variable because it stands either inside a pressable or by itself. The wallet button
  // is part of it, so a notice with both `walletCardId` and `onPress` would put one pressable
  // inside another; the wallet notice of `useCardNotices` has no `onPress`.
  const message = (
    <View style={styles.message}>
      <Image aria-hidden source={getImage(image)} style={styles.image} />
      <View style={styles.share}>
        <Text type="Label1BoldBlack">{title}</Text>
        {text ? <Text type="Label2LightGrey700">{text}</Text> : null}
        {walletCardId ? (
          <View style={styles.wallet}>
            <WalletButton cardId={walletCardId} />
          </View>
        ) : null}
      </View>
    </View>
  );

  // The order decides what covers what: the far copy first, then the near one, then the card
  // itself. The cross is a sibling of the pressable message and not a child, so dismissing a
  // notice doesn't open it as well.
  const card = (
    <View>
      {isStacked && <View style={[styles.copy, styles.farCopy]} />}
      {isStacked && <View style={[styles.copy, styles.nearCopy]} />}
      <View style={styles.card}>
        <View style={styles.share}>
          {onPress ? <PressableOpacity onPress={onPress}>{message}</PressableOpacity> : message}
        </View>
        {onDismiss && (
          <PressableOpacity
            aria-label={t('cards.notice.dismiss', { title })}
            onPress={onDismiss}
            rootStyle={styles.dismiss}
          >
            <Icon name="close" size={16} color={Colors.Supporting.grey700} />
          </PressableOpacity>
        )}
      </View>
    </View>
  );

  return (
    <View style={!isInList && styles.tray}>
      {card}
      {isStacked && (
        <PressableOpacity
          rootStyle={styles.all}
          onPress={() => NavigationService.navigateWithParams(Routes.NoticeTrayList)}
        >
          <Text type="Label2MediumBrand">{t('cards.notice.seeAll', { count })}</Text>
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * The later style wins, so the minimum height is 116 here and not the card's 72. The skeleton
 * takes a radius, hence 48 / 2 = 24.
 */
export function LoadingNoticeTray() {
  return (
    <View style={[styles.tray, styles.card, styles.loadingCard]}>
      <View style={[styles.message, styles.share, styles.faint]}>
        <CircleLoadingSkeleton radius={LOADING_CIRCLE_SIZE / 2} />
        <RectangleLoadingSkeleton width="60%" height={16} borderRadius="circular" />
      </View>
    </View>
  );
}

/**
 * Shared by the card and its copies, so that the stack keeps one shape and colour.
 */
const white = { borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Primary.white };

/**
 * The copies are absolute and take no room: they reach 10 and 20 below the card, and only the
 * link's top margin makes space for them. Change these values together.
 */
const styles = StyleSheet.create({
  tray: { marginHorizontal: Spacings.L, marginBottom: Spacings.L },
  all: { alignSelf: 'center', marginTop: Spacings.L },
  card: {
    ...white,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    minHeight: 72,
    paddingVertical: Spacings.S,
    paddingLeft: Spacings.S,
    paddingRight: Spacings.M,
  },
  copy: { ...white, position: 'absolute', height: 65 },
  nearCopy: { left: 4, right: 4, bottom: -10, opacity: 0.4 },
  farCopy: { left: 8, right: 8, bottom: -20, opacity: 0.2 },
  message: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  share: { flex: 1 },
  wallet: { maxWidth: 110, marginTop: Spacings.S },
  dismiss: { alignSelf: 'flex-start', marginTop: Spacings.S },
  loadingCard: { minHeight: 116, paddingHorizontal: Spacings.M },
  faint: { opacity: 0.6 },
});
