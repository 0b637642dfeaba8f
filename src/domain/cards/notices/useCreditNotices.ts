/*
 * Turns the state of the credit account into notices. An overdue repayment is something to do; a
 * failed repayment, a payment due soon and a positive balance are suggestions, listed in that
 * order. The checks don't exclude each other, apart from overdue and due soon, which are two
 * values of one state. The notices are made without `onDismiss`.
 */
import './texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { inHkd } from '#/components/numbers/inHkd';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { useCreditDue } from '#/domain/credit/account/useCreditDue';
import { navigateToCreditRepaymentHome } from '#/domain/credit/navigation/repaymentNavigation';
import { useFailedRepayment } from '#/domain/credit/repayment/useFailedRepayment';
import type { CardNotice } from './CardNotice';

/** What the customer has to do, and what they may dismiss. */
export function useCreditNotices(): { toDo: CardNotice[]; suggestions: CardNotice[]; isLoading: boolean } {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { creditAccount, creditAccountStatement, due, ...details } = useCreditDue();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  // Each amount in a notice goes through here, so that a customer who hides the balance doesn't
  // find it in a title or text.
  const shown = (amount: number) => (hasHiddenAccountBalance ? HIDDEN_AMOUNT : inHkd(amount));
  const { failure, ...repayments } = useFailedRepayment();
  const isLoading = details.isLoading || repayments.isLoading;
  const toDo: CardNotice[] = [];
  const suggestions: CardNotice[] = [];
  // Without the account or its due state no notice is made, not even for a failed repayment. Empty
  // lists therefore mean "nothing to say" only once `isLoading` is false.
  if (!creditAccount || !due) return { toDo, suggestions, isLoading };

  const { pastDueBalance, remainingMinimumAmountDue, positiveBalance } = creditAccount.balances;
  // Wrapped in a function so that whatever the press passes along doesn't reach the navigation as
  // an argument.
  const onPress = () => navigateToCreditRepaymentHome();
  // A block changes the words but not the id, so it remains the same notice when an overdue
  // account becomes blocked.
  if (due.state === 'OVERDUE') {
    toDo.push({
      id: 'overdue',
      image: 'noticeRepaymentLate',
      title: t(due.isDPDBlocked ? 'lending.notice.blocked.title' : 'lending.notice.overdue.title'),
      text: t(due.isDPDBlocked ? 'lending.notice.blocked.text' : 'lending.notice.overdue.text', {
        amount: shown(pastDueBalance.amount),
      }),
      onPress,
    });
  }
  if (failure) {
    const title = t('lending.credit.failed.title', { amount: shown(failure.amount) });
    // The time of the failure is part of the id, so a later failure is a notice of its own.
    suggestions.push({
      id: `failed ${failure.at}`,
      image: 'noticeRepaymentLate',
      title,
      text: t(`lending.credit.failed.${failure.status}`),
      onPress,
    });
  }
  // The statement supplies both the date and the id, so without it the notice is left out even if
  // the payment is due soon.
  if (due.state === 'DUE_SOON' && creditAccountStatement) {
    const date = dates.getLocalisedFormat('dayMonthYear', creditAccountStatement.paymentDueDate);
    suggestions.push({
      id: `due ${creditAccountStatement.id}`,
      image: 'noticeRepaymentDue',
      title: t('lending.notice.dueSoon.title'),
      text: t('lending.notice.dueSoon.text', { amount: shown(remainingMinimumAmountDue.amount), date }),
      onPress,
    });
  }
  // A balance of exactly 0 gives no notice. The id follows the statement, so a new statement makes
  // this a new notice.
  if (positiveBalance.amount > 0) {
    suggestions.push({
      id: `positive ${creditAccountStatement?.id}`,
      image: 'noticePositiveBalance',
      title: t('lending.notice.positive.title', { amount: shown(positiveBalance.amount) }),
      text: t('lending.notice.positive.text'),
      onPress: () => NavigationService.navigateWithParams(Routes.TransferPositiveBalanceFlow),
    });
  }
  return { toDo, suggestions, isLoading };
}
