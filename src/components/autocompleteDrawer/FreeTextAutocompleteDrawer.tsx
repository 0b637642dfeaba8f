/*
 * Feeds the drawer from two sources: the suggestions of `useSuggestionSearch` and, after them, the
 * typed text itself as one more option. An option's text is also its key, so `onChange` gets a
 * plain string and the stored value marks its own row in the list.
 */
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { AutocompleteDrawer, type AutocompleteDrawerProps, type AutocompleteOption } from './AutocompleteDrawer';
import { useSuggestionSearch } from './useSuggestionSearch';
import './texts';

type Props = Pick<
  AutocompleteDrawerProps<AutocompleteOption>,
  'placeholder' | 'isDisabled' | 'errorMessage' | 'testID'
> & {
  value?: string | null;
  onChange: (text: string) => void;
  fetchSuggestions: (text: string) => Promise<readonly { infoText: string }[]>;
};

/** A text for which the bank makes suggestions. No list is complete, so the typed text can always be taken as it is. */
export function FreeTextAutocompleteDrawer({ value, onChange, fetchSuggestions, ...field }: Props) {
  const t = useTranslation();
  const { text, options, isLoading, errorCode, onSearchInputChange } = useSuggestionSearch(fetchSuggestions);
  // An unknown error adds no hint of a failed search; the typed text stays on offer either way.
  const hasFailed = errorCode !== undefined && errorCode !== GqlErrorCodes.UnknownError;
  const hints = [t('common.autocomplete.useTyped'), ...(hasFailed ? [t('common.autocomplete.searchFailed')] : [])];

  const suggested: AutocompleteOption[] = options.map(({ infoText }) => ({ key: infoText, infoText }));
  // `text` stays empty below the search's minimum length, so 'l' yields no row of its own. Neither
  // does a text equal to a suggestion, since two rows would then share a key.
  const isTypedNew = text !== '' && !suggested.some(({ key }) => key === text);
  const typed = isTypedNew ? [{ key: text, infoText: text, additionalText: hints.join(' · ') }] : [];

  return (
    <AutocompleteDrawer
      {...field}
      options={[...suggested, ...typed]}
      onSearchInputChange={onSearchInputChange}
      onSelectOption={({ infoText }) => onChange(infoText)}
      selectedKey={value ?? undefined}
      selectedOptionText={value ?? undefined}
      isLoading={isLoading}
      shouldAutoFocus
    />
  );
}
