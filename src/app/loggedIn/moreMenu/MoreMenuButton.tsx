/*
 * Draws one cell of the More menu, an icon on a tile with a label below, pressable as a whole. The
 * entry's iconType picks the icon, and the dark mode flag switches the tile, the icon colour and
 * the label colour together. The width is worked out from the window, so that a full row of cells
 * fits the grid around it.
 */
import { StyleSheet, View } from 'react-native';
import { MAX_ITEMS_PER_ROW } from '#/components/bottomTabBar/routesWithBar';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const BUTTON_ACTIVE_OPACITY = 0.5;
const TILE_SIZE = 48;

/**
 * The keys are also the entries' identity: useMenuItems builds the text key from them and
 * MoreMenuScreen uses them as React keys. Here satisfies checks the icon names yet keeps the keys
 * exact for MoreMenuItem, where a Record annotation would widen them to string.
 */
const ICONS = {
  timeDeposit: 'timeDeposit',
  ramplet: 'Stocks',
  credit: 'credit',
  borrow: 'cashLoan',
  insuranceHub: 'insurance',
  travelInsurance: 'travel',
  accidentInsurance: 'security',
  homeInsurance: 'Homecontent',
  rewards: 'gift',
} as const satisfies Record<string, KivIconName>;

export type MoreMenuItem = { label: string; iconType: keyof typeof ICONS; onPress: () => void };

type Props = MoreMenuItem & { enableKivPlusDarkMode: boolean; windowWidth: number };

export function MoreMenuButton({ label, iconType, onPress, enableKivPlusDarkMode, windowWidth }: Props) {
  // Takes off the side padding that MoreMenuScreen puts around the grid, once for each side, so
  // the two must change together. The further Spacings.XS leaves a full row slightly narrower than
  // the grid, so that rounding does not wrap its last cell.
  const width = (windowWidth - 2 * Spacings.L - Spacings.XS) / MAX_ITEMS_PER_ROW;

  return (
    <PressableOpacity inValue={BUTTON_ACTIVE_OPACITY} onPress={onPress} rootStyle={{ width }} viewStyle={styles.cell}>
      {enableKivPlusDarkMode ? (
        <GradientView colors={Gradients.KivPlus.Fill} style={[styles.tile, styles.outlined]}>
          <Icon name={ICONS[iconType]} size={24} color={Colors.KivPlus.kivPlus} />
        </GradientView>
      ) : (
        <View style={[styles.tile, styles.white]}>
          <Icon name={ICONS[iconType]} size={24} color={Colors.Primary.brand} />
        </View>
      )}
      <Text type={enableKivPlusDarkMode ? 'Label2LightWhite' : 'Label2LightBlack'} textAlign="center">
        {label}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: Spacings.S },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.l,
  },
  white: { backgroundColor: Colors.Primary.white },
  outlined: { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.Supporting.grey700 },
});
