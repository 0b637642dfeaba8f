/*
 * Draws a black strip with a logo, a line of text and an info button that opens a drawer naming
 * the bonus rate. The strip looks the rate up itself, so the parent passes nothing and can place
 * it without checking whether the customer has a bonus.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { KivPlusLogo } from '#/designKit/logo/KivPlusLogo';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getTimeDepositInterestRate } from '#/domain/deposits/products/interestRate';
import { useTimeDepositProducts } from '#/domain/deposits/products/useTimeDepositProducts';

/**
 * Half of this is the pill's corner radius, 9, which makes its ends fully round; the radius
 * follows when the height changes.
 */
const PILL_HEIGHT = 18;
const KIV_PLUS_PILL_ICON_WIDTH = 32;
const KIV_PLUS_PILL_ICON_HEIGHT = 10;

/** Stands on top of a card of rates, for customers whose rates hold the members' bonus. */
export function KivPlusPillBanner() {
  const t = useTranslation();
  const drawer = useIsVisible();
  const { products } = useTimeDepositProducts();
  // The first product's bonus stands for the whole card, whatever currency the card shows. There
  // is no first product while the list is undefined or empty.
  const bonus = getTimeDepositInterestRate(products?.[0]).segmentBonusInterestRate;
  // A bonus of 0 hides the strip just as a missing one does. The hooks are called above this
  // return, so their order stays the same between renders.
  if (!bonus) return null;

  return (
    <View style={styles.banner}>
      <View style={styles.pill}>
        <KivPlusLogo width={KIV_PLUS_PILL_ICON_WIDTH} height={KIV_PLUS_PILL_ICON_HEIGHT} />
      </View>
      <View style={styles.text}>
        <Text type="Label2MediumWhite">{t('accounts.timeDeposit.kivPlus.banner')}</Text>
      </View>
      <InfoButton color={Colors.Primary.white} onPress={drawer.show} />
      <MoreInfoDrawer
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        title={t('accounts.timeDeposit.kivPlus.drawer.title')}
        infoText={t('accounts.timeDeposit.kivPlus.drawer.description', { rate: floatToPercentage(bonus) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.black,
  },
  pill: {
    height: PILL_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Spacings.S,
    borderRadius: PILL_HEIGHT / 2,
    backgroundColor: Colors.KivPlus.kivPlus,
  },
  text: { flex: 1, marginLeft: Spacings.S },
});
