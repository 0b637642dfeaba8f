/*
 * Draws one hub button in two forms, one for each hub, from the same props. Both put a ButtonInfo
 * beside a SymbolTile, which paints the background and holds the ActionSymbol; the first form has
 * the text before the symbol, the second the symbol before the text. The currency is worked out
 * from the button's name, so a caller passes just the raw amount.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PressableCard } from '#/components/pressableCard/PressableCard';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useImages } from '#/designKit/theme/useImages';
import { ACTION_IMAGES, type ActionButton, getActionCurrency, getTileColors } from './ActionButton';
import { ButtonInfo } from './ButtonInfo';

type OverviewButtonProps = ActionButton & { width: number };

/**
 * Both symbol sizes must stay below this, as the tile cuts off what overflows. Centred, they leave
 * (32 - 24) / 2 = 4 around the first and (32 - 22) / 2 = 5 around the second.
 */
const TILE_SIZE = 32;
const V1_ICON_SIZE = 24;
const V2_ICON_SIZE = 22;

/**
 * An icon of type image is looked up by the button's name, so a name without an entry in
 * ACTION_IMAGES draws an empty tile. The picture is hidden from screen readers, since the label
 * beside it already names the button.
 */
function ActionSymbol({ name, icon, size }: Pick<ActionButton, 'name' | 'icon'> & { size: number }) {
  const images = useImages();
  if (icon.type === 'icon') return <Icon name={icon.iconName} size={size} color={Colors.Primary.white} />;
  const image = ACTION_IMAGES[name];
  return image ? <Image aria-hidden source={images?.getImage(image)} style={{ width: size, height: size }} /> : null;
}

type TileProps = Pick<ActionButton, 'name' | 'icon' | 'iconBackground'> & { size: number };

/**
 * A plain colour reaches the gradient as the same colour twice, so one component serves both kinds
 * of background.
 */
function SymbolTile({ name, icon, iconBackground, size }: TileProps) {
  return (
    <SafeLinearGradient colors={getTileColors({ iconBackground })} style={styles.tile}>
      <ActionSymbol name={name} icon={icon} size={size} />
    </SafeLinearGradient>
  );
}

/** Of the first hub. Like the other it is as wide as it is told, or as its amount needs. */
export function OverviewButton({
  width,
  onPress,
  name,
  icon,
  iconBackground,
  label,
  rawAmount,
  isLoading,
}: OverviewButtonProps) {
  return (
    <View style={{ minWidth: width }}>
      <PressableCard disableShadow borderRadius={Theme.borderRadius.ml} onPress={onPress}>
        <View style={styles.card}>
          <ButtonInfo label={label} rawAmount={rawAmount} isLoading={isLoading} currency={getActionCurrency(name)} />
          <SymbolTile name={name} icon={icon} iconBackground={iconBackground} size={V1_ICON_SIZE} />
        </View>
      </PressableCard>
    </View>
  );
}

/**
 * Keeps the card's shadow, unlike the first form, so the list around it has to leave room above
 * and below.
 */
export function OverviewButtonV2({
  width,
  onPress,
  name,
  icon,
  iconBackground,
  label,
  rawAmount,
  isLoading,
}: OverviewButtonProps) {
  return (
    <View style={{ minWidth: width }}>
      <PressableCard borderRadius={Theme.borderRadius.ml} onPress={onPress}>
        <View style={styles.row}>
          <SymbolTile name={name} icon={icon} iconBackground={iconBackground} size={V2_ICON_SIZE} />
          <ButtonInfo label={label} rawAmount={rawAmount} isLoading={isLoading} currency={getActionCurrency(name)} />
        </View>
      </PressableCard>
    </View>
  );
}

/**
 * In card, space-between pushes text and tile to opposite edges when the button is wider than its
 * content. row leaves it out, so there the text stays next to the tile.
 */
const styles = StyleSheet.create({
  card: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
  },
  row: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
  },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.xl,
  },
});
