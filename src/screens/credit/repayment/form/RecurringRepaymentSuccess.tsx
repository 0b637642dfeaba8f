import { Decimal } from 'decimal.js';
import { StyleSheet } from 'react-native';
import '../texts';
import { Amount } from '#/components/amount/Amount';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Spacings } from '#/designKit/theme/Spacings';
import { RepaymentSummary } from './RepaymentSummary';
import { type RepaymentSuccess, TransferSuccessType } from './repaymentSuccess';

export function RecurringRepaymentSuccess({ type, draft, transactionId, runsNow, pastDue }: RepaymentSuccess) {
  const t = useTranslation();
  const isInstant = type === TransferSuccessType.TRANSFER_SUCCESS;
  const description = !isInstant && runsNow ? 'runsNow' : (`${type}.description` as const);
  const stillOverdue = Decimal.sub(pastDue, draft.amountCondition.count).toNumber();

  const viewDetails = () =>
    NavigationService.navigateWithParams(Routes.ActivityDetailByOriginalId, { id: transactionId });

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t(`lending.credit.repay.${type}.title`),
        description:
          isInstant && stillOverdue > 0
            ? t('lending.credit.repay.stillOverdue', { amount: inHkd(stillOverdue) })
            : t(`lending.credit.repay.${description}`),
        headline: isInstant && (
          <Amount fontSize="l" amount={draft.amountCondition.count} currencyLabel={CurrencyCode.HKD} />
        ),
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
