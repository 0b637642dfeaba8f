/*
 * Draws the footer with the buy and sell buttons of a fund. MutualFundDetailsCtaFooter gets the
 * press handlers and button states from useFundTradeActions, joins them with what the screen
 * knows, and hands the result to ProductCtaFooter, which only draws. The footer lies over the
 * bottom of the page, so its height goes out through onLayout for the screen to leave that much
 * room under its content.
 */
import './texts';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { RouteName } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import type { AlertHandles } from '../common/gates/fundBlockages';
import { type TradeScreenParams, useFundTradeActions } from '../common/gates/useFundTradeActions';

/**
 * The trade parameters are partial because the screen shows the footer while the fund's details
 * and price are still loading.
 */
type Props = AlertHandles &
  Partial<TradeScreenParams> &
  Pick<ViewProps, 'onLayout'> & {
    originRoute: RouteName;
    hasScreenError: boolean;
    isLoadingDetails: boolean;
    isSellable: boolean;
    isBuyDisabled: boolean;
    isSellDisabled: boolean;
    isBuyLoading: boolean;
  };

/**
 * What isn't picked out by name here goes on to useFundTradeActions in trade, such as originRoute
 * and isLoadingDetails. A new prop that concerns only the buttons has to be picked out too, or the
 * hook receives it.
 */
export function MutualFundDetailsCtaFooter({
  hasScreenError,
  isSellable,
  isBuyDisabled,
  isSellDisabled,
  isBuyLoading,
  onLayout,
  ...trade
}: Props) {
  const actions = useFundTradeActions({ ...trade, hasError: hasScreenError });
  // Either side can block or occupy a button: if the hook allows buying but the screen passes
  // isBuyDisabled, Buy is disabled. Only the hook can set Sell to loading.
  return (
    <ProductCtaFooter
      onPressBuy={actions.onPressBuy}
      onPressSell={actions.onPressSell}
      onLayout={onLayout}
      isBuyDisabled={actions.isBuyDisabled || isBuyDisabled}
      isSellDisabled={actions.isSellDisabled || isSellDisabled}
      isSellButtonVisible={isSellable}
      isBuyLoading={actions.isBuyLoading || isBuyLoading}
      isSellLoading={actions.isSellLoading}
      buyButtonTestID="button_buy"
    />
  );
}

type FooterProps = Pick<ViewProps, 'onLayout'> & {
  onPressBuy: () => void;
  onPressSell: () => void;
  isBuyDisabled: boolean;
  isSellDisabled: boolean;
  isSellButtonVisible: boolean;
  isBuyLoading: boolean;
  isSellLoading: boolean;
  buyButtonTestID?: string;
};

/**
 * Both wrappers have flex 1, so Buy takes the whole row when Sell is hidden and half of it
 * otherwise.
 */
export function ProductCtaFooter({ isSellButtonVisible, onLayout, buyButtonTestID, ...props }: FooterProps) {
  const t = useTranslation();
  return (
    <View onLayout={onLayout} style={styles.footer}>
      {isSellButtonVisible && (
        <View style={styles.button}>
          <Button
            type="secondary"
            label={t('mutualFunds.product.details.sell')}
            onPress={props.onPressSell}
            isDisabled={props.isSellDisabled}
            isLoading={props.isSellLoading}
          />
        </View>
      )}
      <View style={styles.button}>
        <Button
          type="primary"
          label={t('mutualFunds.product.details.buy')}
          onPress={props.onPressBuy}
          isDisabled={props.isBuyDisabled}
          isLoading={props.isBuyLoading}
          testID={buyButtonTestID}
        />
      </View>
    </View>
  );
}

/**
 * The safe area is part of the padding, so it is also part of the height that onLayout reports.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    paddingTop: Spacings.SM,
    paddingHorizontal: Spacings.M,
    paddingBottom: Spacings.M + SAFE_AREA_BOTTOM_PADDING,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Supporting.background,
  },
  button: { flex: 1, paddingHorizontal: Spacings.S },
});
