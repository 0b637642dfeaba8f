/*
 * Draws one limit order as a pressable line in a list: the flag of the bought currency, the
 * amount, the target price and a note on its state. The labels come from useOrderLabels, so they
 * read as they do in the order's facts. Pressing it opens the order's detail screen.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { FxLimitOrderStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getFxLimitOrderStatusText } from '#/domain/activities/statuses/fxOrderStatuses';
import { useOrderLabels } from './LimitOrderFacts';
import type { LimitOrderFragment } from './limitOrders.generated';

/**
 * Hands only the id to the detail screen, not the order it was drawn from.
 */
export function LimitOrderRow({ order }: { order: LimitOrderFragment }) {
  const t = useTranslation();
  const { amountLabel, targetPriceLabel, orderExpiryLabel } = useOrderLabels(order);
  // Only an Active order shows its expiry date. InExecution counts as open too, but shows its
  // status text, as do the ended ones. OnError is the one status whose note is drawn in the
  // negative style.
  const note =
    order.status === FxLimitOrderStatus.Active
      ? t('accounts.fx.targetPrice.until', { date: orderExpiryLabel })
      : t(getFxLimitOrderStatusText(order.status));

  return (
    <PressableOpacity
      viewStyle={styles.row}
      onPress={() => NavigationService.navigateWithParams(Routes.ForeignExchangeLimitOrderDetail, { id: order.id })}
    >
      <Flag currency={order.buyCurrency} size={Spacings.XXL} />
      <View style={styles.text}>
        <Text type="H4MediumBlack" hasTabularFigures>
          {amountLabel}
        </Text>
        <Text type="Label1LightBlack" hasTabularFigures>
          {targetPriceLabel}
        </Text>
        <Text type={order.status === FxLimitOrderStatus.OnError ? 'Label2MediumNegative' : 'Label2LightGrey700'}>
          {note}
        </Text>
      </View>
      <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.SM },
  text: { flex: 1 },
});
