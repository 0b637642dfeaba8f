import './texts';
import { Image, StyleSheet } from 'react-native';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { GET_CARD_TAG } from '../data/cardQueries';
import { provisionToAppleWallet } from './provisioning';
import { WALLET_NAMES } from './usePromptContent';
import { checkApplePayStatus } from './walletChecks';
import { useAddToGooglePay } from './walletHooks';
import { GooglePaySupportStatus } from './walletStatus';

export function ApplePayButton({ cardId }: { cardId: string }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useTypedSelector((state) => state.cards.isLoadingApi);

  async function add() {
    if (await dispatch(provisionToAppleWallet(cardId))) await dispatch(checkApplePayStatus());
  }

  return (
    <PressableOpacity disabled={isBusy} onPress={add} viewStyle={[styles.black, styles.apple]}>
      <Text type="Label2BoldWhite" textAlign="center">
        {t('cards.wallet.button', { wallet: WALLET_NAMES.ios })}
      </Text>
    </PressableOpacity>
  );
}

export function GooglePayButton({ cardId, disabled }: { cardId: string; disabled: boolean }) {
  const t = useTranslation();
  const addToGooglePay = useAddToGooglePay(cardId);
  return (
    <PressableOpacity
      aria-label={t('cards.wallet.button', { wallet: WALLET_NAMES.android })}
      disabled={disabled}
      onPress={addToGooglePay}
      viewStyle={styles.google}
    >
      <Image source={getImage('addToGooglePay')} resizeMode="contain" style={styles.fill} />
    </PressableOpacity>
  );
}

/** Adds the card behind a screen of its own. Who shows it has checked the wallet. */
export function AddToGooglePayButton({ cardId }: { cardId: string }) {
  const t = useTranslation();
  const googlePayStatus = useTypedSelector((state) => state.cards.googlePayStatus);

  function open() {
    if (googlePayStatus !== GooglePaySupportStatus.Idle) Logger.error('GooglePaySupportStatus error', {}, GET_CARD_TAG);
    else if (!cardId) Logger.error('empty cardID', {}, GET_CARD_TAG);
    else NavigationService.navigateWithParams(Routes.GooglePay, { cardId });
  }

  return (
    <PressableOpacity
      aria-label={t('cards.wallet.button', { wallet: WALLET_NAMES.android })}
      onPress={open}
      viewStyle={[styles.black, styles.large]}
    >
      <Image source={getImage('addToGooglePayTransparentBg')} resizeMode="contain" style={styles.mark} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  black: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.m,
    backgroundColor: Colors.Primary.black,
  },
  apple: { minHeight: MIN_TOUCH_TARGET, paddingHorizontal: Spacings.S },
  google: { width: '100%', aspectRatio: 3 },
  fill: { width: '100%', height: '100%' },
  large: { height: 55 },
  mark: { width: 122, maxWidth: '100%', height: 26 },
});
