/*
 * Lays out one titled module: optional element, header row, optional description, card area,
 * children and a "view all" button. The caller supplies the data state and the functions that draw
 * and key a card, so the module knows nothing of what an item is. The state affects the card area
 * alone; header and button stay in place while it loads, fails or is empty.
 */
import '../texts';
import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { SidewaysList } from '#/designKit/sidewaysScroll/SidewaysList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { ViewAllButton } from '../../lists/ViewAllButton';

/**
 * One placeholder card for each number, which also serves as its key.
 */
const SKELETONS = [0, 1, 2];

export type CardListModuleProps = {
  header: string;
  description?: string;
  beforeHeaderElement?: ReactElement;
  headerExtraStyle?: StyleProp<ViewStyle>;
  isLoading: boolean;
  hasError: boolean;
  refetch: () => unknown;
  onPressViewAll: () => void;
  /**
   * Without this handler the info button next to the header is left out.
   */
  onPressInfo?: () => void;
  children?: ReactNode;
};

type Props<Item> = CardListModuleProps & {
  /**
   * May be undefined, for example before a first result; it then counts as an empty list.
   */
  items?: readonly Item[];
  renderItem: (info: { item: Item }) => ReactElement;
  renderLoadingItem: () => ReactElement;
  keyExtractor: (item: Item, index: number) => string;
};

/** A module of cards in one row that scrolls sideways. */
export function HorizontalCardListModule<Item>({
  header,
  description,
  beforeHeaderElement,
  headerExtraStyle,
  items = [],
  renderItem,
  renderLoadingItem,
  keyExtractor,
  isLoading,
  hasError,
  refetch,
  onPressViewAll,
  onPressInfo,
  children,
}: Props<Item>) {
  const t = useTranslation();

  const getCards = () => {
    // Loading is tested first, so a retry that sets `isLoading` swaps the error block for
    // skeletons even while `hasError` still holds.
    if (isLoading) {
      return (
        <View style={[styles.cards, styles.skeletons]}>
          {SKELETONS.map((key) => (
            <View key={key}>{renderLoadingItem()}</View>
          ))}
        </View>
      );
    }
    // An error hides items that are already there, since it is tested before them.
    if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
    // Reached once nothing loads and nothing failed, so missing items here mean an empty result.
    if (!items.length) {
      return (
        <Text type="Label1LightGrey700" mx="L" my="M">
          {t('investments.explore.module.empty')}
        </Text>
      );
    }
    return (
      <SidewaysList
        data={items}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        contentContainerStyle={styles.cards}
      />
    );
  };

  return (
    <View style={styles.module}>
      {beforeHeaderElement}
      <View style={[styles.header, headerExtraStyle]}>
        <View style={styles.title}>
          <Text type="H4MediumBlack" role="heading">
            {header}
          </Text>
        </View>
        {onPressInfo && (
          <IconButton
            icon="moreInfo"
            size={Spacings.ML}
            padding={Spacings.XXS}
            color={Colors.Supporting.grey700}
            pressableType="opacity"
            aria-label={t('investments.explore.module.about', { module: header })}
            onPress={onPressInfo}
          />
        )}
      </View>
      {description ? (
        <Text type="Label1LightGrey700" mx="L" mb="M">
          {description}
        </Text>
      ) : null}
      {getCards()}
      {children}
      <ViewAllButton
        withSeparator={false}
        aria-label={t('investments.explore.module.viewAll', { module: header })}
        onPress={onPressViewAll}
      />
    </View>
  );
}

/**
 * Skeletons and real cards share the `cards` style, so gaps and padding stay the same when the
 * data arrives. The skeleton row does not scroll; `overflow: 'hidden'` cuts off what is wider than
 * the module.
 */
const styles = StyleSheet.create({
  module: { paddingTop: Spacings.M, borderRadius: Theme.borderRadius.xxl, backgroundColor: Colors.Primary.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.S,
  },
  title: { flexShrink: 1 },
  cards: { gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingVertical: Spacings.XS },
  skeletons: { flexDirection: 'row', overflow: 'hidden' },
});
