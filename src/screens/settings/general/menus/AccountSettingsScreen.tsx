/*
 * Lists the account-related pages and, at the bottom, the way to close the account. One flag from
 * the offboarding state switches the page between two forms: normally the closing row is offered,
 * and during a closure a note for resuming it takes its place. The start and resume actions are
 * both dispatched to the store.
 */
import '../texts';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { opening } from '#/core/navigation/opening';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { hasOffboardingSelector } from '#/domain/offboarding/offboardingSlice';
import { startOffboarding } from '#/domain/offboarding/stepActions';
import { navigateToCasaStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import { OffboardingInsight } from './OffboardingInsight';

export function AccountSettingsScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Drives both the note and the last card, so the two are never shown together and a second
  // closure can't be started from this page while one exists.
  const isClosing = useTypedSelector(hasOffboardingSelector);

  // The statements row wraps its call in an arrow function, which keeps the press event from being
  // passed on as an argument.
  return (
    <SettingsPage title={t('settings.accountSettings.title')}>
      <OffboardingInsight isVisible={isClosing} description={t('settings.accountSettings.closing')} />
      <SettingsCard>
        <SettingsRow icon="creditCard" title={t('settings.menu.card')} onPress={opening(Routes.CardHub)} />
        <SettingsRow icon="barChart" title={t('settings.menu.limits')} onPress={opening(Routes.SettingsLimits)} />
        <SettingsRow
          icon="statement"
          title={t('settings.menu.statements')}
          onPress={() => navigateToCasaStatementsScreen()}
        />
        <SettingsRow
          icon="link"
          title={t('settings.menu.dataSharing')}
          onPress={opening(Routes.AccountInformationSharingScreen)}
        />
      </SettingsCard>
      {!isClosing && (
        <SettingsCard>
          <SettingsRow
            isDestructive
            icon="logout"
            title={t('settings.menu.closeAccount')}
            onPress={() => dispatch(startOffboarding())}
          />
        </SettingsCard>
      )}
    </SettingsPage>
  );
}
