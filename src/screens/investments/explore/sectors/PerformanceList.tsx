/*
 * Draws a titled page of entries, each with an optional percentage, and handles loading, failure
 * and emptiness for its callers. Those three states appear through the list's empty component, so
 * they show just when the list has no rows. A press returns the whole entry, whose type is
 * generic, so callers get back any further fields they put in.
 */
import '../texts';
import { FlatList, StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { ListItem } from '#/designKit/listItem/ListItem';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { Theme } from '#/designKit/theme/Theme';
import { DeltaLabel } from '../../common/DeltaLabel';
import { ListLoadingItem } from './ListLoadingItem';

/**
 * Ten fixed keys, one for each skeleton row shown while loading.
 */
const PLACEHOLDERS = Array.from({ length: 10 }, (_, index) => index);

type Props<Entry> = {
  title: string;
  entries: readonly Entry[];
  isLoading: boolean;
  hasError: boolean;
  refetch: () => unknown;
  onPress: (entry: Entry) => void;
};

/** A page of names, each with its change of today, that lead to what belongs to them. */
export function PerformanceList<Entry extends { title: string; percentageChange?: number }>({
  title,
  entries,
  isLoading,
  hasError,
  refetch,
  onPress,
}: Props<Entry>) {
  const t = useTranslation();

  // Loading goes first, as a list without entries says nothing until the request is over. An error
  // comes next, with a retry, and what is left is a true empty answer.
  const getEmptyState = () => {
    if (isLoading) return PLACEHOLDERS.map((key) => <ListLoadingItem key={key} />);
    if (hasError) return <ErrorBlock onRetryPress={refetch} />;
    return <NoItemsView imageType="noResult" title={t('investments.explore.module.empty')} />;
  };

  // Entries are withheld while loading so that the skeletons replace old rows. The title serves as
  // the key and must be unique within the list. The percentage is compared with undefined rather
  // than tested for truth, so a change of 0 still gets its label and just a missing one is left
  // out.
  return (
    <GroundPage title={title}>
      <FlatList
        data={isLoading ? [] : entries}
        keyExtractor={(entry) => entry.title}
        renderItem={({ item }) => (
          <ListItem
            title={item.title}
            titleDefaultFontType="Label1MediumBlack"
            rightComponent={
              item.percentageChange === undefined ? undefined : (
                <DeltaLabel deltaPercentage={item.percentageChange} fontType="Label1MediumGrey700" />
              )
            }
            rightIcon="chevronForward"
            onPress={() => onPress(item)}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<View style={styles.empty}>{getEmptyState()}</View>}
        style={styles.panel}
        contentContainerStyle={styles.list}
      />
    </GroundPage>
  );
}

/**
 * Defined once outside the list, so its identity survives renders.
 */
const Separator = () => <Divider mx="L" />;

/**
 * Both the content and the empty wrapper grow, so an error or empty message can use the full
 * height of the white panel.
 */
const styles = StyleSheet.create({
  panel: {
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  list: { flexGrow: 1, paddingTop: Theme.spacing.s, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  empty: { flexGrow: 1 },
});
