/*
 * Confirms a finished transfer between the customer's own accounts with its amount, both names and
 * the date. Everything shown comes from the route's parameters, so the page loads nothing and
 * cannot fail on a query. Done and the device's back action share one ending.
 */
import './texts';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { formatCurrency } from '#/components/numbers/money';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

export function OwnAccountTransferConfirmationScreen({ route }: ScreenProps<'OwnAccountTransferConfirmation'>) {
  const { transfer, amount, currency, fromName, toName, onConfirmationComplete } = route.params;
  const t = useTranslation();
  const dates = useDayjsi18n();
  const leaveFlow = useLeaveFlow();
  // A caller that passed its own ending gets it; otherwise the flow is left. The wrapper calls it
  // without arguments, so the press event of the button does not reach the callback.
  const finish = () => (onConfirmationComplete ?? leaveFlow)();
  // Back would otherwise return to the steps of a transfer that has already been made.
  useBackHandler({ backHandler: finish });

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('payment.transferMoney.success.title'),
        headline: (
          <Amount
            fontSize="l"
            amount={amount}
            currencyLabel={currency}
            amountFormatter={(value) => formatCurrency(value, currency)}
          />
        ),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: finish }}
    >
      <ConfirmationFieldGroup.Category
        categories={[
          { keyTitle: t('payment.transferMoney.from.label'), value: fromName, multipleLines: true },
          { keyTitle: t('payment.transferMoney.to.label'), value: toName, multipleLines: true },
          {
            keyTitle: t('payment.transferMoney.success.date'),
            value: dates.getLocalisedFormat('dayMonthYear', transfer.timestamp),
          },
        ]}
      />
    </ConfirmationTemplate>
  );
}
