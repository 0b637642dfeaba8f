/*
 * Shows the available languages and switches to the one that is tapped. There is no local state
 * and no confirmation: a tap dispatches setLocale, and the selected row follows from useLocale.
 * The key of a language option is both what is dispatched and what is compared with the locale, so
 * the two must use the same codes.
 */
import '../texts';
import { OptionRow } from '#/components/drawerOptionsInput/OptionRow';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { languageOptions } from '#/core/referenceData/languageOptions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { setLocale } from '#/domain/customer/setLocale';

export function EditLanguageScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const locale = useLocale();

  return (
    <SettingsPage title={t('settings.language.title')}>
      <Text type="Label1LightGrey700">{t('settings.language.description')}</Text>
      <SettingsCard>
        {languageOptions.map(({ key, label }) => (
          <OptionRow key={key} title={label} isSelected={key === locale} onPress={() => dispatch(setLocale(key))} />
        ))}
      </SettingsCard>
    </SettingsPage>
  );
}
