/*
 * Searches funds by typed text in a drawer and opens the chosen one. The input shows each
 * keystroke at once, while a trimmed and delayed copy drives the query. That same copy decides
 * which share class comes first in each group, so a row shows the class whose ISIN was typed.
 */
import '../texts';
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ResultsListDrawer } from '#/designKit/drawer/ResultsListDrawer';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useMutualFundLanguage } from '../../common/fundLanguage';
import { useMutualFundSearchQuery } from '../fundSearch.generated';
import { FundGroupListItem } from '../groupList/FundGroupListItem';
import { showTypedClassFirst } from '../showSortedClassFirst';

type Props = { isVisible: boolean; onDismiss: () => void };

/** Finds a fund by its name in either language, or by the start of its ISIN. */
export function SearchFundsDrawer({ isVisible, onDismiss }: Props) {
  const t = useTranslation();
  const language = useMutualFundLanguage();
  const [text, setText] = useFreshOnOpening(isVisible, '');
  const searched = useDebouncedValue(text.trim());
  // The parent keeps this component mounted, so without the skip it would send a query while
  // closed.
  const { data, isLoading, hasError, refetch } = useQueryState(
    useMutualFundSearchQuery({ variables: { input: { text: searched } }, skip: !isVisible }),
    ({ mutualFundSearchResults }) => showTypedClassFirst(mutualFundSearchResults.fundGroupList, searched),
  );

  // Loading is reported only while there are no results to show, and an error appears only in
  // place of an empty list.
  return (
    <ResultsListDrawer
      isVisible={isVisible}
      title={t('mutualFunds.search.title')}
      onDismiss={onDismiss}
      results={data ?? []}
      isLoading={isLoading && !data}
      emptyComponent={hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : undefined}
      keyExtractor={({ id }) => id}
      searchText={text}
      onChangeSearchText={setText}
      searchPlaceholder={t('mutualFunds.search.placeholder')}
      shouldAutoFocus
      renderItem={({ item }) => (
        <FundGroupListItem
          item={item}
          language={language}
          tagsHidden
          riskHidden
          onPress={() => {
            // The same first class that the row displays. A group without classes only closes the
            // drawer.
            const [fund] = item.funds;
            onDismiss();
            if (fund) NavigationService.navigateWithParams(Routes.MutualFundDetails, { isin: fund.isin });
          }}
        />
      )}
    />
  );
}
