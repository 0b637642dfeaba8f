/*
 * Runs the check that comes before an early withdrawal and decides whether the withdrawal flow
 * opens at all. The returned start function sends the simulation to the server, then hands the
 * answer to proceed or the failure to refuse. Proceed can still end in refuse when the figures
 * leave nothing to pay out, so both kinds of refusal reach the customer through the same alert. A
 * caller has to render errorAlert for that alert to appear.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { amountWithCurrency } from '#/components/numbers/money';
import { AppError } from '#/core/errors/AppError';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { errorsMap } from '#/core/errors/errorsMap';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import { TimeDepositErrorCodes, TimeDepositErrors } from '#/domain/deposits/TimeDepositErrors';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import type { CloseSimulationFragment } from './earlyWithdrawal.generated';
import { CloseTimeDepositSimulationV5Document } from './earlyWithdrawal.generated';
import { getWithdrawalFigures } from './getWithdrawalFigures';

/**
 * An answer without a simulation is turned into a thrown generic error, so start handles it just
 * like a failed request.
 */
async function simulate(accountId: string) {
  const { data } = await apolloClient.mutate({
    mutation: CloseTimeDepositSimulationV5Document,
    variables: { input: { accountId } },
  });
  if (!data?.closeTimeDepositSimulationV5) throw new AppError(TimeDepositErrorCodes.generic);
  return data.closeTimeDepositSimulationV5;
}

/** Asks the bank what it would cost, and opens the withdrawal if anything would be left. */
export function useStartEarlyWithdrawal(timeDepositAccount: TimeDepositAccount) {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { zuzuvOvuvAccountId } = useZuzuvOvuvAccounts();
  const [isBusy, setIsBusy] = useState(false);
  const navigation = useNavigation();
  const { id, currencyCode, zephyrReward } = timeDepositAccount;

  // A code with no entry in the map gets the generic texts, while the alert still receives the
  // original code. The fee is compared with undefined, not tested for truth, so a fee of 0 is
  // shown as an amount and only a missing one as not applicable.
  function refuse(errorCode: string | undefined, fee?: number) {
    const entry = errorsMap.get(errorCode ?? '') ?? TimeDepositErrors[TimeDepositErrorCodes.generic];
    const feeAmount = fee === undefined ? t('common.notApplicable') : amountWithCurrency(fee, currencyCode);
    openErrorAlert({
      errorCodeToTranslate: errorCode,
      title: t(entry.titleTransKey),
      description: t(entry.descriptionTransKey, { currencyCode, feeAmount }),
      primaryButton: { label: t(entry.primaryBtnTransKey ?? 'common.cta.ok') },
    });
  }

  function proceed(simulationResponse: CloseSimulationFragment) {
    // The customer may have moved on while the request ran, and the flow must not open over
    // another screen.
    if (!navigation.isFocused()) return;
    const { fee, isPossible } = getWithdrawalFigures(simulationResponse);
    if (!isPossible) return refuse(TimeDepositErrorCodes.feeGreaterThanPrincipal, fee);
    NavigationService.navigateWithParams(Routes.TimeDepositEarlyWithdrawal, {
      screen: Routes.TimeDepositEarlyWithdrawalInfo,
      params: {
        timeDepositAccount,
        simulationResponse,
        zephyr: zephyrReward ?? undefined,
        isZuzuvOvuvDestination: simulationResponse.payoutAccountId === zuzuvOvuvAccountId,
      },
    });
  }

  function start() {
    setIsBusy(true);
    // Refuse is the second argument of then, so it receives failures of the simulation only. The
    // busy flag is cleared after either outcome.
    simulate(id)
      .then(proceed, (error: unknown) => refuse(errorCodeOf(error)))
      .finally(() => setIsBusy(false));
  }

  return { start, isBusy, errorAlert };
}
