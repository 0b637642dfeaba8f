/*
 * Lets the applicant pick the language of the app and submits it on the update button. The pick is
 * held locally until then, so tapping an option alone does not submit anything.
 */
import { useState } from 'react';
import { CheckboxOptions } from '#/components/checkbox/CheckboxOptions';
import { getLanguageOption, languageOptions } from '#/core/referenceData/languageOptions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { submitLocale } from './preferenceActions';
import '../frame/texts';
import './texts';

export function AppSettings() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLoadingApi = useIsStepBusy();
  const locale = useLocale();
  // Remembers the locale under which the pick was made. When the app's locale changes, the pick no
  // longer belongs to it and falls back to the new locale.
  const [choice, setChoice] = useState({ madeIn: locale, value: locale });
  // Setting state during render makes React render again before showing the outdated pick. The
  // condition ends it after one pass, as madeIn then equals locale.
  if (choice.madeIn !== locale) setChoice({ madeIn: locale, value: locale });
  const selected = getLanguageOption(choice.value);

  return (
    <UserInputTemplate
      title={t('onboarding.appSettings.title')}
      description={t('onboarding.appSettings.description')}
      primaryBtn={{
        label: t('common.cta.update'),
        onPress: () => dispatch(submitLocale(choice.value)),
        isDisabled: isLoadingApi,
        isLoading: isLoadingApi,
      }}
    >
      <CheckboxOptions
        aria-label={t('onboarding.appSettings.title')}
        circular
        options={languageOptions}
        selectedOptions={selected ? [selected] : []}
        onSelect={({ value }) => setChoice({ madeIn: locale, value })}
        isDisabled={isLoadingApi}
      />
    </UserInputTemplate>
  );
}
