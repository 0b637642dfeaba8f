import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import {
  ActivityCashbackType,
  ActivityFeeOrigin,
  ActivityMovement,
  ActivityPaymentTransactionPurpose,
  ManualTransferReason,
} from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ActivityOf } from './ActivityRecord';
import type { ActivityAccount } from './accountNames';
import { isCreditAccount } from './accountNames';
import { getCategoryLabel } from './activityCategories';
import { useFindTranslation } from './findTranslation';
import type { BillPaymentRecordFragment, CashbackRecordFragment, InterestRecordFragment } from './kinds.generated';

export function useGetFeeTransactionTitle() {
  const t = useTranslation();
  const find = useFindTranslation('getFeeTransactionTitle');
  return (feeType: string, feeOrigin?: ActivityFeeOrigin | null): string => {
    const origin = feeOrigin && feeOrigin !== ActivityFeeOrigin.Unknown ? `.${feeOrigin}` : '';
    return (
      find(`transactions.activityList.fee.${feeType}${origin}.title`) ??
      t('transactions.activityList.fee.UNKNOWN.title')
    );
  };
}

type ManualTransfer = Pick<ActivityOf<'ActivityManualTransfer'>, 'manualTransferReason' | 'movement'>;

export function useGetManualTransferTransactionTitle() {
  const t = useTranslation();
  const find = useFindTranslation('getManualTransferTransactionTitle');
  return ({ manualTransferReason, movement }: ManualTransfer): string => {
    const isTakenBack =
      manualTransferReason === ManualTransferReason.AtmTransaction && movement === ActivityMovement.Debit;
    const reason = isTakenBack ? ManualTransferReason.Adjustment : manualTransferReason;
    return (
      find(`transactions.activityList.manualtransfer.${reason}.title`) ??
      t('transactions.activityList.manualtransfer.MANUAL_TRANSFER.title')
    );
  };
}

/** Miles are no currency, and their code is not for reading. */
export function useNewFundsRewardTitle(currency: string): string {
  const t = useTranslation();
  return t('accounts.newFunds.activityListItem.reward.label', {
    currency: currency === 'ZEPHYR' ? getCategoryLabel(t, 'Zephyr') : currency,
  });
}

export const getMerchantName = (record: { merchant: string; cleansedMerchant: string | null }) =>
  record.cleansedMerchant || record.merchant;

export function useCashbackTransactionTitle({ cashbackType, relatedActivity }: CashbackRecordFragment): string {
  const t = useTranslation();
  switch (cashbackType) {
    case ActivityCashbackType.ScratchCardPrize:
      return t('transactions.activityList.cashback.scratchCard');
    case ActivityCashbackType.CashbackClawback:
      return t('transactions.activityList.cashback.clawback');
    case ActivityCashbackType.MilesRewardReversal:
      return t('transactions.activityDetail.MilesRewardReversal.title');
    default:
      return (
        (relatedActivity && getMerchantName(relatedActivity)) || t('transactions.activityList.cardTransactions.title')
      );
  }
}

/** A bonus stands beside the account's own interest, often with the same date. */
export const getInterestTitle = (t: TranslationFunction, { bonus }: InterestRecordFragment): string =>
  bonus ? t(`transactions.activityList.interest.bonus.${bonus}`) : getCategoryLabel(t, 'Interest');

export const isMilesRewardReversal = (category: string) => category.replace('#', '') === 'MilesRewardReversal';

export function useCashbackAggregationTitle(category: string): string {
  const t = useTranslation();
  return t(
    isMilesRewardReversal(category)
      ? 'transactions.activityDetail.MilesRewardReversal.title'
      : 'transactions.activityList.cashback.title',
  );
}

export type PaymentRecord = ActivityOf<'ActivityInternalPaymentTransaction' | 'ActivityFpsPaymentTransaction'>;

export const isLaisee = ({ purpose }: PaymentRecord) => purpose === ActivityPaymentTransactionPurpose.ELaisee;

export function getCounterPartyName(record: PaymentRecord): string {
  const payee = record.__typename === 'ActivityInternalPaymentTransaction' ? record.payee : null;
  return payee?.name ?? (record.counterPartyDisplayName || record.counterPartyName);
}

export function usePaymentTransactionTitle(record: PaymentRecord): string {
  const t = useTranslation();
  const name = getCounterPartyName(record);
  if (!isLaisee(record)) return name;
  const direction = t(record.movement === ActivityMovement.Credit ? 'payment.field.from' : 'payment.field.to');
  return `${t('transactions.activityList.laisee.emoji')} ${direction.toLowerCase()} ${name}`;
}

export function useBillMerchantName({ merchantName, merchantNameTC }: BillPaymentRecordFragment): string {
  return (useLocale() === SupportedLanguages.ZhHant && merchantNameTC) || merchantName;
}

export const getCashWithdrawalTitle = (t: TranslationFunction, account: ActivityAccount) =>
  t(
    isCreditAccount(account)
      ? 'transactions.activityDetail.CashAdvance.title'
      : 'transactions.activityDetail.ATM.title',
  );

export function useCampaignRewardTitle(stageEndDate: string): string {
  const t = useTranslation();
  const month = useDayjsi18n().getLocalisedFormat('month', stageEndDate);
  return t('transactions.activityList.citywideCampaignReward.title', { month });
}

export function getRequesteesTitle(t: TranslationFunction, requestees: readonly { name: string }[]): string {
  const name = requestees[0]?.name ?? '';
  return requestees.length > 1
    ? t('transactions.activityList.request.andOthers', { name, count: requestees.length - 1 })
    : name;
}
