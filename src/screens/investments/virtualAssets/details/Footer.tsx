/*
 * Draws the Sell and Buy buttons at the bottom of the details screen. It decides nothing itself:
 * the screen works out from its checks and holdings what may be pressed, and passes that in with
 * the handlers.
 */
import './texts';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { FooterBackground } from '#/designKit/userInputTemplate/FooterBackground';

type Props = {
  showBuyButton: boolean;
  /**
   * Unlike its counterpart for Buy, false takes the button away.
   */
  showSellButton: boolean;
  isBuyButtonLoading: boolean;
  isSellButtonLoading: boolean;
  onBuyPress: () => void;
  onSellPress: () => void;
  /**
   * Reports the measured size to the screen, which pads its scrolling content by that height.
   * Without it the footer would cover the end of the page.
   */
  onLayout: ViewProps['onLayout'];
};

/** The Buy button never disappears: without `showBuyButton` it is disabled. */
export function Footer(props: Props) {
  const t = useTranslation();
  return (
    <FooterBackground onLayout={props.onLayout} isBlurred fallbackBackgroundColor={Colors.Supporting.background}>
      <View style={styles.row}>
        {props.showSellButton && (
          <View style={styles.button}>
            <Button
              type="secondary"
              label={t('investments.stockDetails.footer.sell')}
              isLoading={props.isSellButtonLoading}
              onPress={props.onSellPress}
              testID="button_sell"
            />
          </View>
        )}
        <View style={styles.button}>
          <Button
            label={t('investments.stockDetails.footer.buy')}
            isLoading={props.isBuyButtonLoading}
            isDisabled={!props.showBuyButton}
            onPress={props.onBuyPress}
            testID="button_buy"
          />
        </View>
      </View>
    </FooterBackground>
  );
}

/**
 * Each button takes an equal share of the row, so Buy fills the whole width when Sell isn't there.
 * The bottom padding adds the safe area, which keeps the buttons clear of the system's own
 * controls.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacings.M,
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingBottom: SAFE_AREA_BOTTOM_PADDING + Spacings.L,
  },
  button: { flex: 1 },
});
