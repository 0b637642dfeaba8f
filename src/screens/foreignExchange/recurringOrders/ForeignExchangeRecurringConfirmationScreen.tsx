import './texts';
import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCloseResult } from '../exchange/useCloseResult';
import { RecurringOrderFacts } from './RecurringOrderFacts';
import { useOrderTexts } from './useOrderTexts';

export function ForeignExchangeRecurringConfirmationScreen({
  route,
}: ScreenProps<'ForeignExchangeRecurringConfirmation'>) {
  const { onClose, ...order } = route.params;
  const t = useTranslation();
  const close = useCloseResult(onClose);
  const orderTexts = useOrderTexts(order);

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('accounts.fx.recurringOrder.placed.title'),
        description: t('accounts.fx.recurringOrder.hint'),
        titleStyle: styles.title,
      }}
      viewDetails={{
        onPress: () => NavigationService.replace(Routes.ForeignExchangeRecurringOrderDetail, { id: order.id }),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: close }}
    >
      <RecurringOrderFacts {...orderTexts} />
    </ConfirmationTemplate>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: Spacings.XXL, paddingTop: Spacings.M } });
