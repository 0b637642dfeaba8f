/*
 * Draws a pressable card with a logo, two lines of text and a chevron, plus a badge for a customer
 * whose membership is linked. It asks for no data itself: both props match the `componentProps`
 * that `useZephyrBanner` returns.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const LOGO_SIZE = 48;
/**
 * Card and badge share this radius. On a badge up to 36 high it gives fully rounded ends, as 18 is
 * half of that.
 */
const RADIUS = 18;

type Props = { isVisible: boolean; isRegistered: boolean };

/** Leads to the miles that investing earns. */
export function ZephyrBanner({ isVisible, isRegistered }: Props) {
  const t = useTranslation();
  // The return comes after the hook, since React needs the same hooks on each render. A hidden
  // banner leaves no empty card behind.
  if (!isVisible) return null;
  return (
    <Card
      disableShadow
      borderRadius={RADIUS}
      gradient={Gradients.Investments.Stock.Fill}
      onPress={() => NavigationService.navigateWithParams(Routes.ZephyrEntry)}
    >
      <View style={styles.row}>
        <Icon name="Zephyr" size={LOGO_SIZE} color={Colors.Primary.white} />
        <View style={styles.words}>
          <Text type="Label1BoldWhite">{t('investments.hub.home.zephyr.title')}</Text>
          <Text type="Label2LightWhite">{t('investments.hub.home.zephyr.description')}</Text>
          {isRegistered && (
            <View style={styles.registered}>
              <Text type="Label2MediumBlack">{t('investments.hub.home.zephyr.registered')}</Text>
            </View>
          )}
        </View>
        <Icon name="chevronForward" size={24} color={Colors.Primary.white} />
      </View>
    </Card>
  );
}

/**
 * The words take the width that the 48 wide logo and the 24 wide chevron leave, and the badge hugs
 * its own text instead of stretching across that column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, padding: Spacings.M },
  words: { flex: 1, gap: Spacings.XXS },
  registered: {
    alignSelf: 'flex-start',
    marginTop: Spacings.XS,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.XXS,
    borderRadius: RADIUS,
    backgroundColor: Colors.Label.frequency,
  },
});
