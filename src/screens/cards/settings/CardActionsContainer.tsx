import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { Card } from '#/domain/cards/data/cardQueries';
import { hasLockedCardsSelector } from '#/domain/offboarding/offboardingSlice';
import { resumeOffboarding } from '#/domain/offboarding/stepActions';
import { useChatNavigation } from '#/domain/service/useChatNavigation';
import { type CardAction, CardActions } from './CardActions';
import { useCardLock } from './useCardLock';
import '../face/texts';
import './texts';

type Props = { card: Card; hasReplacementProcessStarted: boolean };

export function CardActionsContainer({ card, hasReplacementProcessStarted }: Props) {
  const t = useTranslation();
  const openChat = useChatNavigation();
  const { setLocked, isLoading, errorAlert } = useCardLock(card.id);
  const isLockedForClosure = useTypedSelector(hasLockedCardsSelector);
  const dispatch = useTypedDispatch();
  const [modal, setModal] = useState<'lock' | 'locked'>();
  const close = () => setModal(undefined);
  const runInFront = useRunInFront();

  async function lock() {
    close();
    if (await setLocked(true)) runInFront(() => setModal('locked'));
  }

  const lockAction: CardAction = card.isBlocked
    ? {
        icon: 'lockOff',
        label: t('cards.settings.action.unlock'),
        disabled: !card.canUnblock || isLockedForClosure,
        onPress: () => NavigationService.navigateWithParams(Routes.CardUnlock, { cardId: card.id }),
      }
    : { icon: 'lockOn', label: t('cards.settings.action.lock'), onPress: () => setModal('lock') };

  const actions: CardAction[] = [
    lockAction,
    {
      icon: 'creditCard',
      label: t('cards.settings.action.replace'),
      disabled: hasReplacementProcessStarted,
      onPress: () => NavigationService.navigateWithParams(Routes.CardReplacement),
    },
    {
      icon: 'filter',
      label: t('cards.settings.action.limits'),
      onPress: () => NavigationService.navigateWithParams(Routes.SettingsLimits),
    },
  ];

  return (
    <View style={styles.container}>
      <CardActions
        actions={actions}
        note={hasReplacementProcessStarted ? t('cards.settings.replacementUnavailable') : undefined}
      />
      {isLockedForClosure && <AccountClosurePrompt onPress={() => dispatch(resumeOffboarding())} />}
      {card.isBlocked && !isLockedForClosure && <CardBlockedPrompt onPress={openChat} />}
      <SuccessMenuModal
        isVisible={modal === 'lock'}
        icon="lockOn"
        menuTitle={t('cards.settings.lock.title')}
        menuDescription={t('cards.settings.lock.description')}
        primaryButton={{ label: t('cards.settings.lock.confirm'), onPress: lock }}
        secondaryButton={{ label: t('common.cta.cancel'), onPress: close }}
        onClose={close}
      />
      <SuccessMenuModal
        isVisible={modal === 'locked'}
        menuTitle={t('cards.settings.lock.success')}
        primaryButton={{ label: t('common.cta.done'), onPress: close }}
        onClose={close}
      />
      <FullScreenLoadingOverlay isVisible={isLoading} />
      {errorAlert}
    </View>
  );
}

type PromptProps = { title: string; description: string; primaryBtn: { label: string; onPress: () => void } };

const Prompt = (props: PromptProps) => (
  <View style={styles.prompt}>
    <InsightsBox isVisible hasPointer={false} borderRadius={Theme.borderRadius.xl} {...props} />
  </View>
);

function CardBlockedPrompt({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <Prompt
      title={t('cards.detail.block.promptTitle')}
      description={t('cards.detail.block.promptDescription')}
      primaryBtn={{ label: t('cards.detail.block.contactUs'), onPress }}
    />
  );
}

function AccountClosurePrompt({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <Prompt
      title={t('cards.card.lockedForClosure')}
      description={t('cards.settings.lockedForClosure')}
      primaryBtn={{ label: t('cards.card.closure'), onPress }}
    />
  );
}

const styles = StyleSheet.create({
  container: { paddingHorizontal: Spacings.L, paddingBottom: Theme.borderRadius.xl },
  prompt: { marginBottom: Spacings.L },
});
