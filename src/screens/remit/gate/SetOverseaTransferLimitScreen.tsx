/*
 * Asks for an overseas limit until a daily limit above zero is known, then replaces itself with an
 * input. The limits are fetched again on return, and the effect reacts to the new value.
 */
import { useEffect } from 'react';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { openOverseaLimit } from '#/domain/remit/gate/remitLimits';
import { SetTransferLimit } from './SetTransferLimit';

/** Comes before a customer's first remittance, and gives way to the input once there is a limit. */
export function SetOverseaTransferLimitScreen({ route: { params } }: ScreenProps<'OverseaTransferLimit'>) {
  const { transactionLimits, refetch } = useTransactionLimits();
  useRefetchOnReturn(refetch);
  // Limits that are missing count as 0, so the page stays while they load. `useIsShown` holds the
  // replacement back while the page is not showing.
  const mayGoOn = useIsShown() && (transactionLimits?.overseasTransferLimits.dailyLimit ?? 0) > 0;
  useEffect(() => {
    if (!mayGoOn) return;
    // The instruction input has other parameter names, so they are mapped; `RemitInput` takes them
    // as they are.
    if (params?.isScheduled)
      NavigationService.replace(Routes.RemitInstructionInput, {
        toRecipientId: params.toAccountId,
        targetCurrency: params.buyCurrency,
      });
    else NavigationService.replace(Routes.RemitInput, params);
  }, [mayGoOn, params]);

  return (
    <GroundPage>
      <SetTransferLimit onPressNext={() => openOverseaLimit()} />
    </GroundPage>
  );
}
