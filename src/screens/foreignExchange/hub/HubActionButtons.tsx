/*
 * Draws the row of shortcut buttons from a constant table in which each entry pairs a text key and
 * an icon with the navigation it starts. The component translates the label and hands the rest of
 * the entry to the button unchanged.
 */
import '#/domain/fx/pickers/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { useTranslation } from '#/core/texts/useTranslation';
import { navigateToNewFxFlowDefault, navigateToTargetPrice } from '#/domain/fx/exchange/newFxFlow';
import { navigateToFxFlowRecurringBuy, navigateToPriceAlerts } from './fxNavigation';

/**
 * The target price entry must stay last. Without hasTargetPrice the row takes slice(0, -1), which
 * leaves 3 of these 4 entries; with it, slice(0, undefined) keeps them all.
 */
const ACTIONS = [
  { label: 'accounts.fx.hub.action.exchange', icon: 'currencies', onPress: navigateToNewFxFlowDefault },
  { label: 'accounts.fx.hub.action.alerts', icon: 'timer', onPress: navigateToPriceAlerts },
  { label: 'accounts.fx.hub.action.recurringOrder', icon: 'recurringPayment', onPress: navigateToFxFlowRecurringBuy },
  { label: 'accounts.fx.exchange.input.type.targetPrice', icon: 'investments', onPress: navigateToTargetPrice },
] as const;

export function HubActionButtons({ hasTargetPrice = false }: { hasTargetPrice?: boolean }) {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      {ACTIONS.slice(0, hasTargetPrice ? undefined : -1).map(({ label, ...action }) => (
        <View key={label} style={styles.action}>
          <ActionButton {...action} label={t(label)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, action: { flex: 1, alignItems: 'center' } });
