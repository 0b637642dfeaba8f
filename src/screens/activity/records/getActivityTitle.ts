/*
 * Works out the title shown for an activity record. getActivityTitle asks getOwnTitle first, which
 * switches on the record's GraphQL type, and takes the category label when that yields nothing.
 * Transfers between accounts go on to describeTransfer, which compares the viewed account with the
 * receiving one to pick the wording. The bare import runs the module that defines the title texts
 * used here.
 */
import './texts';
import { ActivityMovement, TransactionType } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getAccountName } from '#/screens/accounts/data/getAccountName';
import type { AccountNameFragment, ActivityRecordFragment } from './activities.generated';
import { isDepositPlacement } from './activityAmounts';
import { getCategoryLabel } from './activityCategories';

type Transfer = { fromAccount: AccountNameFragment | null; toAccount: AccountNameFragment | null };

/** Names the other end. Only the main account and goals have names. */
function describeTransfer(t: TranslationFunction, { fromAccount, toAccount }: Transfer, accountId?: string) {
  // With no accountId a transfer reads as outgoing. The undefined check matters: a null toAccount
  // and a missing accountId would otherwise compare equal and count as incoming.
  const isIncoming = accountId !== undefined && toAccount?.id === accountId;
  const other = isIncoming ? fromAccount : toAccount;
  // A null end has no type name, so it leaves here too and the title falls back to the category.
  if (other?.__typename !== 'MainAccount' && other?.__typename !== 'SubAccount') return undefined;
  const name = getAccountName(t, other);
  return t(isIncoming ? 'transactions.activityList.transfer.from' : 'transactions.activityList.transfer.to', { name });
}

function getOwnTitle(t: TranslationFunction, activity: ActivityRecordFragment, accountId?: string) {
  switch (activity.__typename) {
    case 'ActivityMerchantCardTransaction':
      return activity.merchant;
    case 'ActivityFpsPaymentTransaction':
      return activity.counterPartyName;
    case 'ActivityInternalTransferTransaction':
      return describeTransfer(t, activity, accountId);
    case 'ActivityUnifiedTransaction':
      return activity.transactionType === TransactionType.NewFundCampaignReward
        ? t('accounts.newFunds.activityListItem.reward.label', { currency: activity.currencyCode })
        : describeTransfer(t, activity, accountId);
    case 'ActivityTimeDepositTransaction':
      // Credit is tested first, so it reads as earnings whatever the deposit's transaction type
      // is.
      if (activity.movement === ActivityMovement.Credit) return t('transactions.activityList.timeDeposit.reward');
      return isDepositPlacement(activity.timeDepositTransactionType)
        ? t('transactions.activityList.timeDeposit.placed')
        : t('transactions.activityList.timeDeposit.returned');
    default:
      return undefined;
  }
}

/** A record without a title of its own goes by its category. */
export function getActivityTitle(t: TranslationFunction, activity: ActivityRecordFragment, accountId?: string): string {
  // The || also replaces an empty string, so a blank merchant or counterparty name still gets a
  // label.
  return getOwnTitle(t, activity, accountId) || getCategoryLabel(t, activity.category);
}
