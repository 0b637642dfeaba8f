/*
 * Joins a static field to a drawer with a searchable list. Opening clears the search text, typing
 * goes through `search`, and a pick closes the drawer and hands the option to the owner. The
 * matches come from one of two places: from the owner, who hears of each changed text, or from a
 * filter here over the title and the additional text. While the text is too short, an invitation
 * to type is passed as the content of an empty list.
 */
import { useState } from 'react';
import { OptionRow } from '#/components/drawerOptionsInput/OptionRow';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { searchByText } from '#/components/strings/searchByText';
import { useTranslation } from '#/core/texts/useTranslation';
import { ResultsListDrawer } from '#/designKit/drawer/ResultsListDrawer';
import { Text } from '#/designKit/text/Text';
import { MIN_AUTOCOMPLETE_INPUT_LENGTH } from './useSuggestionSearch';
import './texts';

export type AutocompleteOption<Data = unknown> = {
  key: string;
  infoText: string;
  additionalText?: string;
  data?: Data;
};

export type AutocompleteDrawerProps<Option extends AutocompleteOption> = {
  options: readonly Option[];
  onSelectOption: (option: Option) => void;
  /** The owner searches and passes the matches as `options`. Without it the drawer filters them itself. */
  onSearchInputChange?: (text: string) => void;
  placeholder: string;
  /**
   * Given apart from `options`, since the matches of a search need not contain the selected one.
   */
  selectedOptionText?: string;
  selectedKey?: string;
  /**
   * False hides both the selected text and the mark in the list, whatever the two props above
   * hold.
   */
  isSelected?: boolean;
  /** Puts the cursor into the search field when the drawer opens. */
  shouldAutoFocus?: boolean;
  isLoading?: boolean;
  isDisabled?: boolean;
  errorMessage?: string;
  /** A shorter text is not searched for. */
  minInputLength?: number;
  onOpen?: () => void;
  testID?: string;
};

/** A field that opens a searchable list. */
export function AutocompleteDrawer<Option extends AutocompleteOption>({
  options,
  onSelectOption,
  onSearchInputChange,
  placeholder,
  selectedOptionText,
  selectedKey,
  isSelected = true,
  shouldAutoFocus,
  isLoading,
  minInputLength = onSearchInputChange ? MIN_AUTOCOMPLETE_INPUT_LENGTH : 1,
  onOpen,
  ...field
}: AutocompleteDrawerProps<Option>) {
  const t = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const [searchText, setSearchText] = useState('');

  // Tells the owner only of a change. After the setter `searchText` still has the value of this
  // render, so the comparison sees the old text.
  const search = (text: string) => {
    setSearchText(text);
    if (text !== searchText) onSearchInputChange?.(text);
  };

  // The last search text outlives the closing, so it is cleared here: after 'lotus' the owner
  // hears '' and can drop its matches, after an empty search it hears nothing.
  const open = () => {
    search('');
    setIsVisible(true);
    onOpen?.();
  };

  const pick = (option: Option) => {
    setIsVisible(false);
    onSelectOption(option);
  };

  // Of a text that was not searched for, nobody knows that it has no results.
  const isSearched = searchText.trim().length >= minInputLength;
  // Spaces at the ends do not count: with a minimum of 2, ' l ' is one character and asks for
  // more, while spaces alone ask for a first letter.
  const invitation = (
    <Text type="Label1LightGrey700" textAlign="center" mx="L">
      {searchText.trim()
        ? t('common.autocomplete.keepTyping', { min: minInputLength })
        : t('common.autocomplete.startTyping')}
    </Text>
  );

  return (
    <>
      <StaticInput
        {...field}
        placeholder={placeholder}
        value={isSelected ? selectedOptionText : undefined}
        onPress={open}
      />
      <ResultsListDrawer
        isVisible={isVisible}
        title={placeholder}
        onDismiss={() => setIsVisible(false)}
        searchText={searchText}
        onChangeSearchText={search}
        shouldAutoFocus={shouldAutoFocus}
        isLoading={isLoading}
        emptyComponent={isSearched ? undefined : invitation}
        results={
          onSearchInputChange
            ? options
            : searchByText(options, searchText, ({ infoText, additionalText = '' }) => `${infoText} ${additionalText}`)
        }
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => (
          <OptionRow
            title={item.infoText}
            description={item.additionalText}
            isSelected={isSelected && item.key === selectedKey}
            onPress={() => pick(item)}
          />
        )}
      />
    </>
  );
}
