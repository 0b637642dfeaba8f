/*
 * Lets the customer choose a light, dark or system theme. On opening, the stored choice is read
 * into local state, which decides the selected row. A tap then stores the new choice, updates that
 * state and the app state, tracks the event and opens the success modal, in that order.
 */
import { Tagger } from '#/core/analytics/Tagger';
import { selectThemeTagging } from './selectThemeTagging';
import '../texts';
import { useState } from 'react';
import { OptionRow } from '#/components/drawerOptionsInput/OptionRow';
import { PageNote } from '#/components/groundPage/PageNote';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import type { ThemeChoice } from '#/core/colourScheme/themeChoice';
import { readThemeChoice, storeThemeChoice } from '#/core/colourScheme/themeChoice';
import { setTheme } from '#/core/state/appActions';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useEditSettingsSuccessMenuModal } from '../useEditSettingsSuccessMenuModal';

const CHOICES: readonly ThemeChoice[] = ['light', 'dark', 'system'];

export function AppThemeSettingsScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Undefined until the stored choice has been read, so at first no row is selected.
  const [chosen, setChosen] = useState<ThemeChoice>();
  const theme = useTypedSelector((state) => state.app.theme);
  const { successMenuModal, openSuccessModal } = useEditSettingsSuccessMenuModal({
    menuTitle: t('settings.theme.success'),
  });
  // The stored choice wins; the theme in the app state stands in when nothing has been stored.
  useEffectOnce(async () => setChosen((await readThemeChoice()) ?? theme));

  async function choose(choice: ThemeChoice) {
    // Tapping the selected row writes nothing, tracks nothing and shows no success modal.
    if (choice === chosen) return;
    // Storing comes first and is awaited: if it rejects, the selection, the app theme and the
    // tracking all stay as they were.
    await storeThemeChoice(choice);
    setChosen(choice);
    dispatch(setTheme(choice));
    Tagger.track(selectThemeTagging, { theme: choice });
    openSuccessModal();
  }

  return (
    <SettingsPage title={t('settings.theme.title')}>
      <SettingsCard>
        {CHOICES.map((choice) => (
          <OptionRow
            key={choice}
            title={t(`settings.theme.${choice}`)}
            isSelected={choice === chosen}
            onPress={() => choose(choice)}
          />
        ))}
      </SettingsCard>
      <PageNote isVisible description={t('settings.theme.note')} />
      {successMenuModal}
    </SettingsPage>
  );
}
