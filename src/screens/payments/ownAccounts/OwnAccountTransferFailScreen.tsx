/*
 * Explains why a transfer between own accounts failed and offers the steps that can help. The
 * error code is reduced to a reason, which picks the text and the buttons. A limit error goes to a
 * component of its own, because it first has to load the limits to know whether raising them would
 * be enough.
 */
import '#/core/errors/codes/texts';
import './texts';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { amountWithCurrency } from '#/components/numbers/money';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import { getHighestRemaining } from '../transfer/checks/getAmountError';

/**
 * A reason is also the last part of a text key, `payment.transferMoney.fail.…`, so a new one needs
 * a text there. 'details' is the exception and uses the text of its error code.
 */
const REASONS: Partial<Record<string, 'balance' | 'limit' | 'gone' | 'details'>> = {
  // A shared account that the customer has left on another phone.
  [GqlErrorCodes.Forbidden]: 'gone',
  [GqlErrorCodes.DetailsUnconfirmed]: 'details',
  [TransferErrorCodes.InsufficientBalance]: 'balance',
  [TransferErrorCodes.LimitExceeded]: 'limit',
  [TransferErrorCodes.NonRegisteredLimitExceeded]: 'limit',
};

/** Only what goes to a shared account counts towards the limits, which are those of a payment to it. */
function OverLimit({ amount = 0 }: { amount?: number }) {
  const t = useTranslation();
  const { transactionLimits, isLoading } = useTransactionLimits();
  const isWaiting = useBriefWait(isLoading);
  // Stays undefined when there are no limits to read, and the page then offers to raise the limit.
  // With 5,000 as the highest remaining, 8,000 can only be changed, as no raise would cover it;
  // for 4,000, or exactly 5,000, raising comes first and changing the amount second.
  const most = transactionLimits && getHighestRemaining(transactionLimits);
  const changeAmount = { label: t('payment.transferMoney.fail.changeAmount'), onPress: NavigationService.goBack };
  const raiseLimit = () =>
    openTransferLimits({
      amountToTransfer: amount,
      isRegisteredPayee: false,
      onUpdateLimitSuccess: NavigationService.goBack,
    });

  // Waiting first keeps the page from offering a raise and then taking it back when the limits
  // arrive.
  if (isWaiting) return <FullscreenLoadingWheel />;
  return (
    <SorryScreen
      title={t('payment.transferMoney.fail.title')}
      {...(most !== undefined && amount > most
        ? {
            description: t('payment.transferMoney.fail.highestLimit', { max: amountWithCurrency(most, 'HKD') }),
            primaryBtn: changeAmount,
          }
        : {
            description: t('payment.transferMoney.fail.limit'),
            primaryBtn: { label: t('payment.transferMoney.fail.raiseLimit'), onPress: raiseLimit },
            tertiaryBtn: changeAmount,
          })}
    />
  );
}

/** The form waits behind it, with the amount as it was. */
export function OwnAccountTransferFailScreen({ route }: ScreenProps<'OwnAccountTransferFail'>) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  const { errorCode, amount } = route.params;
  // A missing code and an unlisted one both end as 'general', so an unfamiliar error still gets a
  // text and a way to try again.
  const reason = REASONS[errorCode ?? ''] ?? 'general';

  if (reason === 'limit') return <OverLimit amount={amount} />;
  const close = { label: t('common.cta.close'), onPress: leaveFlow };
  // Leads back to the form in both cases, but after a lack of balance the label asks for another
  // amount, because the same one would fail again.
  const goBack = {
    label: t(reason === 'balance' ? 'payment.transferMoney.fail.changeAmount' : 'common.tryAgain'),
    onPress: NavigationService.goBack,
  };
  // For 'gone' and 'details' the page offers nothing but closing, since going back to the form
  // would not remove the cause. The other reasons put going back first and closing second.
  return (
    <SorryScreen
      title={t('payment.transferMoney.fail.title')}
      description={t(
        reason === 'details' ? 'errors.DETAILS_UNCONFIRMED.description' : `payment.transferMoney.fail.${reason}`,
      )}
      {...(reason === 'gone' || reason === 'details'
        ? { primaryBtn: close }
        : { primaryBtn: goBack, tertiaryBtn: close })}
    />
  );
}
