/*
 * Draws the full sector list from what usePopularSectors returns and hands a pressed sector's code
 * to the parent. FlatList gets an empty array while loading, which hides rows already fetched and
 * brings up ListEmptyComponent. That one slot then picks between error, no result and
 * placeholders, so an error met with an empty list wins over the loading state.
 */
import '../texts';
import { FlatList, StyleSheet, View } from 'react-native';
import type { InvestmentIndustrySector } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { PopularSectorsListItem } from './PopularSectorsListItem';
import type { usePopularSectors } from './usePopularSectors';

/**
 * The values serve just as React keys; their number sets how many loading cards appear.
 */
const PLACEHOLDERS = [0, 1, 2, 3, 4];

/**
 * The hook's return type is reused, so the parent can spread its result and a change in the hook
 * shows up here at compile time.
 */
type Props = ReturnType<typeof usePopularSectors> & { onPressSector: (sector: InvestmentIndustrySector) => void };

export function PopularSectorsList({ sectors, isLoading, hasError, refetch, onPressSector }: Props) {
  const t = useTranslation();
  return (
    <FlatList
      data={isLoading ? [] : sectors}
      keyExtractor={({ sectorCode }) => sectorCode}
      renderItem={({ item }) => (
        <PopularSectorsListItem {...item} isComplex isLoading={false} onPress={() => onPressSector(item.sectorCode)} />
      )}
      ListEmptyComponent={
        hasError ? (
          <ErrorBlock onRetryPress={refetch} />
        ) : !isLoading ? (
          <NoItemsView imageType="noResult" title={t('investments.explore.module.empty')} />
        ) : (
          <View style={styles.placeholders}>
            {PLACEHOLDERS.map((key) => (
              <PopularSectorsListItem key={key} isComplex isLoading />
            ))}
          </View>
        )
      }
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  placeholders: { gap: Spacings.SM },
});
