/*
 * Shows a gradient banner that opens a drawer when pressed. Whether the drawer is open is the one
 * piece of state: the row sets it and the drawer's dismissal clears it. The product passes through
 * unread to the drawer.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientViewArrow } from '#/designKit/gradientView/GradientViewArrow';
import { Coordinates } from '#/designKit/gradientView/gradientDirections';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';
import { ZephyrDrawer } from './ZephyrDrawer';

const CHEVRON_SIZE = 18;

/** Points up at the miles reward, and opens the flights that the product's miles can buy. */
export function TimeDepositBannerV2({ product }: { product: TimeDepositProductV5 }) {
  const t = useTranslation();
  const drawer = useIsVisible();

  // The drawer is a sibling of the pressable, not a child, which keeps presses inside the drawer
  // from counting as presses on the banner. The arrow's position is a percentage, so it follows
  // the width of the banner.
  return (
    <GradientViewArrow
      colors={Gradients.Deposit.Td}
      start={Coordinates.left}
      end={Coordinates.right}
      arrowSize={Spacings.L}
      arrowPosition="72%"
      style={styles.box}
    >
      <PressableOpacity onPress={drawer.show} viewStyle={styles.row}>
        <GradientIcon iconName="travel" width={Spacings.L} height={Spacings.L} gradient={Gradients.Deposit.TdRainbow} />
        <View style={styles.label}>
          <Text type="Label1BoldGrey700">{t('accounts.timeDeposit.zephyr.banner')}</Text>
        </View>
        <Icon name="chevronForward" size={CHEVRON_SIZE} color={Colors.Supporting.grey700} />
      </PressableOpacity>
      <ZephyrDrawer product={product} isVisible={drawer.isVisible} onDismiss={drawer.hide} />
    </GradientViewArrow>
  );
}

/**
 * The label takes the width that the icon and the chevron leave. That holds the chevron at the far
 * edge, and a long text wraps instead of pushing it out.
 */
const styles = StyleSheet.create({
  box: { borderRadius: Theme.borderRadius.xl },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  label: { flex: 1 },
});
