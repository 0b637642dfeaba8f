import { StyleSheet } from 'react-native';
import '../texts';
import { Amount } from '#/components/amount/Amount';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Spacings } from '#/designKit/theme/Spacings';
import { RepaymentSummary } from './RepaymentSummary';
import { type RepaymentSuccess, TransferSuccessType } from './repaymentSuccess';

export function RecurringRepaymentSuccess({ type, draft }: RepaymentSuccess) {
  const t = useTranslation();
  const { transactionId, amount, currency } = useTypedSelector((state) => state.transfer.data);
  const isInstant = type === TransferSuccessType.TRANSFER_SUCCESS;

  function viewDetails() {
    if (isInstant && transactionId)
      NavigationService.navigateWithParams(Routes.ActivityDetailByOriginalId, { id: transactionId });
  }

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t(`lending.credit.repay.${type}.title`),
        description: t(`lending.credit.repay.${type}.description`),
        headline: isInstant && <Amount fontSize="l" amount={amount} currencyLabel={currency} />,
      }}
      childrenStyle={styles.card}
      viewDetails={isInstant ? { label: t('lending.credit.repay.viewDetails'), onPress: viewDetails } : undefined}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    >
      <RepaymentSummary draft={draft} />
    </ConfirmationTemplate>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: Spacings.XS } });
