/*
 * Draws the drawer in which another share class of the fund is chosen, one radio row for each
 * class. The choice isn't kept here: a tap passes the row's isin to the screen, which closes the
 * drawer and passes the new selectedIsin back.
 */
import '#/domain/investments/orders/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { Journey } from '#/core/log/logTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useShareClassTranslation } from '#/domain/funds/useShareClassTranslation';
import type { MutualFundGroupDetailsQuery } from './fundDetails.generated';

type Props = {
  isVisible: boolean;
  onDismiss: () => void;
  /**
   * The rows keep this order. Each isin serves as a React key, so it may occur only once.
   */
  funds: MutualFundGroupDetailsQuery['mutualFundGroupDetails']['funds'];
  selectedIsin: string;
  /**
   * Called for the ticked row as well, so the receiver has to cope with the isin it already has.
   */
  onSelect: (isin: string) => void;
};

/**
 * Class and currency together make up the name of a row, so two classes that differ only in
 * currency can be told apart.
 */
export function ShareClassDrawer({ isVisible, onDismiss, funds, selectedIsin, onSelect }: Props) {
  const t = useTranslation();
  const translateShareClass = useShareClassTranslation(Journey.MF_PRODUCT_DETAIL);
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('mutualFunds.product.details.shareClass.menu.title')}
      onDismiss={onDismiss}
    >
      {funds.map(({ isin, shareClass, currency }) => (
        <MutualFundDetailsShareClassDrawerItem
          key={isin}
          isin={isin}
          shareClass={translateShareClass(shareClass, currency)}
          isSelected={isin === selectedIsin}
          onItemPress={onSelect}
        />
      ))}
    </ScrollViewDrawer>
  );
}

type ItemProps = { shareClass: string; isin: string; isSelected: boolean; onItemPress: (isin: string) => void };

/**
 * Gets its text translated and its state decided, and reports a tap with its own isin. A separator
 * follows each row, the last one included.
 */
export function MutualFundDetailsShareClassDrawerItem({ shareClass, isin, isSelected, onItemPress }: ItemProps) {
  return (
    <>
      <PressableOpacity
        role="radio"
        aria-checked={isSelected}
        onPress={() => onItemPress(isin)}
        viewStyle={styles.item}
      >
        <Text type="Label1LightBlack">{shareClass}</Text>
        {isSelected && <Icon name="tick" size={24} color={Colors.Primary.brand} />}
      </PressableOpacity>
      <RowSeparator />
    </>
  );
}

export const RowSeparator = () => (
  <View style={styles.separator}>
    <Divider />
  </View>
);

/**
 * Rows may grow beyond 56 with larger text. The separator has the same side padding as the row, so
 * its line starts where the text does.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: Spacings.L,
  },
  separator: { paddingHorizontal: Spacings.L, backgroundColor: Colors.Primary.white },
});
