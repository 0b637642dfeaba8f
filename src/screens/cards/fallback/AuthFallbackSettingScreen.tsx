import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Module } from '#/designKit/moduleContainer/Module';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { setAuthFallbackTnCAcceptance } from '#/domain/cards/cardsSlice';
import { CardFallbackDocument, useCardFallbackQuery } from '#/domain/cards/data/cardData.generated';
import { confirmed, useCardErrorAlert } from '#/domain/cards/data/useCardErrorAlert';
import { useLoading } from '#/domain/cards/data/useLoading';
import { CardPage } from '../CardPage';
import { SetCardFallbackDocument } from './fallback.generated';
import './texts';

async function setCardFallback(isEnabled: boolean): Promise<void> {
  try {
    const { data } = await apolloClient.mutate({ mutation: SetCardFallbackDocument, variables: { isEnabled } });
    apolloClient.writeQuery({ query: CardFallbackDocument, data: { cardFallback: confirmed(data?.setCardFallback) } });
  } catch (error) {
    // Perhaps only the answer was lost.
    const stored = await apolloClient
      .query({ query: CardFallbackDocument, fetchPolicy: 'network-only' })
      .catch(() => undefined);
    if (stored?.data?.cardFallback?.isEnabled !== isEnabled) throw error;
  }
}

export function AuthFallbackSettingScreen() {
  const t = useTranslation();
  const fallback = useQueryState(useCardFallbackQuery(), ({ cardFallback }) => cardFallback?.isEnabled ?? false);
  const hasJustAccepted = useTypedSelector((state) => state.cards.authFallbackTnCAcceptance);
  const { errorAlert, report } = useCardErrorAlert();
  const { isLoading, track } = useLoading();
  const [isConfirming, setIsConfirming] = useState(false);

  const turnOn = () =>
    setCardFallback(true).catch((error: unknown) => {
      report(error);
      throw error;
    });

  async function turnOff() {
    await track(() => setCardFallback(false)).catch(report);
    setIsConfirming(false);
  }

  function toggle() {
    if (fallback.data) setIsConfirming(true);
    else
      NavigationService.navigateWithParams(Routes.AuthFallbackDocument, { hasProgressButton: true, onPress: turnOn });
  }

  if (fallback.isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (fallback.data === undefined) return <FullscreenError withNavbar refetch={fallback.refetch} />;

  return (
    <CardPage title={t('cards.cardSetting.card.authFallback.title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text type="BodyLightGrey700">{t('cards.cardSetting.card.authFallback.setting.description')}</Text>
        <View style={styles.buttons}>
          <Button
            size="SM"
            type="secondary"
            label={t('cards.cardSetting.card.authFallback.howItWorks.title')}
            onPress={() => NavigationService.navigateWithParams(Routes.AuthFallbackHowItWorks)}
          />
          <Button
            size="SM"
            type="secondary"
            label={t('cards.cardSetting.card.authFallback.setting.terms')}
            onPress={() =>
              NavigationService.navigateWithParams(Routes.AuthFallbackDocument, { hasProgressButton: false })
            }
          />
        </View>
        <Module>
          <ToggleItem
            title={t('cards.cardSetting.card.authFallback.setting.switch')}
            value={fallback.data}
            onToggle={toggle}
          />
        </Module>
      </ScrollView>
      <AuthFallbackConfirmationModal
        isVisible={isConfirming}
        isLoading={isLoading}
        onConfirm={turnOff}
        onClose={() => setIsConfirming(false)}
      />
      <AuthFallbackSuccessModal isVisible={hasJustAccepted} />
      {errorAlert}
    </CardPage>
  );
}

type ConfirmationProps = { isVisible: boolean; isLoading: boolean; onConfirm: () => void; onClose: () => void };

function AuthFallbackConfirmationModal({ isVisible, isLoading, onConfirm, onClose }: ConfirmationProps) {
  const t = useTranslation();
  return (
    <SuccessMenuModal
      isVisible={isVisible}
      icon="exclamation"
      menuTitle={t('cards.cardSetting.card.authFallback.confirmation.title')}
      menuDescription={t('cards.cardSetting.card.authFallback.confirmation.description')}
      primaryButton={{
        label: t('cards.cardSetting.card.authFallback.confirmation.confirm'),
        isLoading,
        onPress: onConfirm,
      }}
      secondaryButton={{ label: t('common.cta.cancel'), isDisabled: isLoading, onPress: onClose }}
      onClose={onClose}
    />
  );
}

function AuthFallbackSuccessModal({ isVisible }: { isVisible: boolean }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  function finish() {
    dispatch(setAuthFallbackTnCAcceptance(false));
    NavigationService.popTo(Routes.CardSettings, {});
  }

  return (
    <SuccessMenuModal
      isVisible={isVisible}
      menuTitle={t('cards.cardSetting.card.authFallback.confirmation.successMsg')}
      primaryButton={{ label: t('common.cta.done'), onPress: finish }}
      onClose={finish}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.L, padding: Spacings.L },
  buttons: { flexDirection: 'row', gap: Spacings.S },
});
