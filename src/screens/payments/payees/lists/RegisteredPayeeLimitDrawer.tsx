import './texts';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';

/** Mounted with the drawer, so that the limits are read only when somebody asks. */
function Limits() {
  const t = useTranslation();
  const { transactionLimits: limits, isLoading, hasError, refetch } = useTransactionLimits();
  if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;

  const inHkd = (amount?: number) => amountWithCurrency(amount, CurrencyCode.HKD);
  const keyValues = [
    { keyTitle: t('payment.payee.registered.drawer.registered'), value: inHkd(limits?.dailyLimit) },
    {
      keyTitle: t('payment.payee.registered.drawer.others'),
      value: inHkd(limits?.nonRegisteredPayeeLimits.dailyLimit),
    },
  ];
  return <KeyValueItems isLoading={isLoading} keyValues={keyValues} />;
}

export function RegisteredPayeeLimitDrawer({ drawer }: { drawer: Pick<Visibility, 'isVisible' | 'hide'> }) {
  const t = useTranslation();

  function manageLimits() {
    drawer.hide();
    openTransferLimits();
  }

  return (
    <ScrollViewDrawer
      isVisible={drawer.isVisible}
      onDismiss={drawer.hide}
      title={t('payment.payee.registered.drawer.title')}
      secondaryBtn={{ label: t('payment.payee.registered.drawer.manage'), onPress: manageLimits }}
    >
      <Text type="BodyLightGrey700" mx="L" mb="M">
        {t('payment.payee.registered.drawer.description')}
      </Text>
      <Limits />
    </ScrollViewDrawer>
  );
}
