/*
 * Draws one term as a radio button that reports its id when pressed. The chosen reward decides
 * what is inside. A term that can't pay it is disabled and greyed, with a note of what it does
 * pay; otherwise the tile shows the cash rate with its marks, or the miles.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { GradientBorderCard } from '#/designKit/gradientView/GradientBorderCard';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CashRewardChildren } from './CashRewardChildren';
import type { TenorItem } from './useTenorItems';

/** That of a cash tile with its pill, so that a change of reward moves nothing on the page. */
const TILE_HEIGHT = 94;

type Props = TenorItem & {
  selectedProductId: string;
  rewardType: TimeDepositInterestType;
  isDisabled?: boolean;
  onSelect: (productId: string) => void;
};

export function TenorTile({ selectedProductId, rewardType, isDisabled, onSelect, ...item }: Props) {
  // This looks at the id alone, so a term that can't pay a newly chosen reward keeps its frame,
  // though disabled, until another is selected.
  const isSelected = item.id === selectedProductId;

  // The frame is laid over the content and takes no room, so selecting a tile doesn't resize it.
  // Its fill has an opacity of 0.06, which leaves the text beneath readable.
  return (
    <PressableOpacity
      role="radio"
      aria-checked={isSelected}
      disabled={isDisabled || !item.rewardTypes.includes(rewardType)}
      onPress={() => onSelect(item.id)}
      rootStyle={styles.tile}
      viewStyle={styles.content}
    >
      <TileContent item={item} rewardType={rewardType} />
      {isSelected && (
        <View style={StyleSheet.absoluteFill}>
          <GradientBorderCard gradient="Credit" borderRadius="l" containerStyle={styles.frame} />
        </View>
      )}
    </PressableOpacity>
  );
}

function TileContent({ item, rewardType }: { item: TenorItem; rewardType: TimeDepositInterestType }) {
  const t = useTranslation();
  const isCash = rewardType === TimeDepositInterestType.Cash;

  // This has to come first, as the branches below take the reward for supported.
  if (!item.rewardTypes.includes(rewardType)) {
    return (
      <>
        <Text type="Label1MediumGrey500">{item.label}</Text>
        <Text type="Label2LightGrey500">
          {t(
            isCash ? 'accounts.timeDeposit.openingV2.tenor.milesOnly' : 'accounts.timeDeposit.openingV2.tenor.cashOnly',
          )}
        </Text>
      </>
    );
  }
  // The item is spread whole, so its field names must match the props of CashRewardChildren.
  if (isCash) return <CashRewardChildren {...item} />;

  return (
    <>
      <Text type="Label1MediumGrey700">{item.label}</Text>
      <Text type="H4BoldBlack" numberOfLines={1} adjustsFontSizeToFit hasTabularFigures>
        {item.zephyrText}
      </Text>
    </>
  );
}

/**
 * A basis of 40% fits two tiles in a row but not three, as three would need 120%. Growth shares
 * out the rest, so a last tile on its own fills the row.
 */
const styles = StyleSheet.create({
  tile: { flexBasis: '40%', flexGrow: 1, borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Primary.white },
  content: {
    flexGrow: 1,
    minHeight: TILE_HEIGHT,
    alignItems: 'flex-start',
    justifyContent: 'center',
    padding: Spacings.SM,
  },
  frame: { flex: 1, backgroundColor: colorOfOpacity(Colors.Accounts.borrow, 0.06) },
});
