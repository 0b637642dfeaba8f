/*
 * Checks whether a customer may start a remittance, a scheduled one or a mainland transfer, and
 * opens the flow or shows what is in the way. Each entry goes through `enter`, which lets one
 * attempt run at a time and turns unexpected errors into an alert. Remittances and schedules pass
 * `mayRemit` and then `checkLimits`, while the mainland flow checks the restriction and prepares
 * its payee. Raising a limit starts the entry again, so the checks are repeated with fresh limits.
 */
import './texts';
import { useRef, useState } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { CurrencyCode, PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, type RouteName, Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { ACCOUNTS_VARIABLES } from '#/domain/accounts/data/useDepositAccounts';
import { checkAndSetLocalTransferFlagIfNeeded } from '#/domain/payments/limits/checkAndSetLocalTransferFlagIfNeeded';
import type { Contact } from '#/domain/payments/payees/model/contacts';
import { SameNameTransferLimitsDocument } from '#/domain/payments/sameNameLimit/sameNameLimit.generated';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { CrossBorderSteps } from '../crossBorder/CrossBorderSteps';
import { spreadSyncData, usePrepareCrossBorderPayee } from '../crossBorder/usePrepareCrossBorderPayee';
import { mapAvailableRemitFromCurrencies } from '../remitCurrencies';
import { useRemitCurrencyFeatureFlags } from '../useRemitCurrencyFeatureFlags';
import { openRemitStack } from './openRemitStack';
import { findLimitStop, type LimitStop, limitsOfLaterDays, openExceededLimits } from './remitLimits';
import { useGetTsaasMaintenance } from './useGetTsaasMaintenance';
import { useOverseaTransactionLimits } from './useOverseaTransactionLimits';

/**
 * The customer's side is `sellCurrency` and the recipient's is `buyCurrency`: the scheduled flow
 * passes them on as `sourceCurrency` and `targetCurrency`.
 */
type Target = {
  toAccountId?: string;
  buyCurrency?: CurrencyCode;
  /** What is paid. */
  amount?: number;
  /** What arrives, where that is what the customer fixed. */
  targetAmount?: number;
  sellCurrency?: CurrencyCode;
};
/**
 * `noOverseaLimit` is left out because it opens a page where the limit is set, and so has no
 * notice or texts.
 */
type Notice = 'unavailable' | 'noSource' | 'restricted' | Exclude<LimitStop, 'noOverseaLimit'>;

/**
 * An answer without data counts as no balances, which leads to the `noSource` notice.
 */
const readBalances = async () =>
  (await apolloClient.query({ query: AccountsDocument, variables: ACCOUNTS_VARIABLES })).data?.customer.mainAccount
    ?.currencyBalances ?? [];

/**
 * The cache is passed over, since a restriction may have ended since the last read. An answer
 * without the field counts as not restricted.
 */
async function readIsRestricted() {
  const { data } = await apolloClient.query({ query: SameNameTransferLimitsDocument, fetchPolicy: 'network-only' });
  return data?.sameNameTransferLimits?.isSameNameTransferRestrictionPending ?? false;
}

/** The one way into the inputs and into the mainland flow. A check that fails says why through `modals`. */
export function useEnterRemitFlowValidation({
  toAccountId,
  buyCurrency,
  amount,
  targetAmount,
  sellCurrency,
}: Target = {}) {
  const t = useTranslation();
  const isSwitchedOff = useIsCustomerFeatureFlagEnabled('disable_remit');
  const flags = useRemitCurrencyFeatureFlags();
  const { checkMaintenance } = useGetTsaasMaintenance();
  const { getOverseaLimits } = useOverseaTransactionLimits();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { handleError, errorPopup } = usePaymentErrors();
  const preparePayee = usePrepareCrossBorderPayee(handleError);
  const [isLoading, setIsLoading] = useState(false);
  // A ref changes at once, whereas `isLoading` changes with the next render. A second tap before
  // that render would get past a check of the state.
  const isEntering = useRef(false);
  const runInFront = useRunInFront();

  // Returns false so that a check can show its notice and fail in one statement. The "not now"
  // button comes only with an action, as there is nothing to decline otherwise.
  function showNotice(notice: Notice, action?: { label: string; onPress: () => void }) {
    openErrorAlert({
      title: t(`remit.gate.${notice}.title`),
      description: t(`remit.gate.${notice}.description`),
      primaryButton: action,
      secondaryButton: action && { label: t('common.notNow') },
    });
    return false;
  }

  const showRestriction = () =>
    showNotice('restricted', {
      label: t('remit.gate.restricted.cta'),
      onPress: () => NavigationService.navigateWithParams(Routes.MCVSameNameTransferStack, undefined),
    });

  const openFlow = (target: ParamsOf<'RemitStack'>) => runInFront(() => openRemitStack(target));

  // The switch needs no request, so it is looked at first. The three reads run together, but their
  // results are judged in a fixed order: with maintenance and a restriction at once, the customer
  // sees only the maintenance notice.
  async function mayRemit() {
    if (isSwitchedOff) return showNotice('unavailable');
    const [isUnderMaintenance, balances, isRestricted] = await Promise.all([
      checkMaintenance(),
      readBalances(),
      readIsRestricted(),
    ]);
    if (isUnderMaintenance) return showNotice('unavailable');
    if (mapAvailableRemitFromCurrencies(balances, flags, true).length === 0) return showNotice('noSource');
    return isRestricted ? showRestriction() : true;
  }

  /** Without a limit for abroad the customer sets one first, and goes on to the input from there. */
  async function checkLimits(params: ParamsOf<'OverseaTransferLimit'>, enterAgain: () => void) {
    const { transactionLimits } = await getOverseaLimits();
    // With a daily limit of 10,000 and 10,000 spent, a remittance today is stopped. A schedule is
    // judged with nothing spent, so the same customer passes.
    const limits = params?.isScheduled ? limitsOfLaterDays(transactionLimits) : transactionLimits;
    const stop = findLimitStop(limits, await checkAndSetLocalTransferFlagIfNeeded(limits.dailyLimit));
    if (!stop) return true;
    if (stop === 'noOverseaLimit') openFlow({ screen: 'OverseaTransferLimit', params });
    else {
      // `enterAgain` runs the whole entry from the start. It gets past the lock because the notice
      // is not awaited: the first attempt has ended by the time the customer has raised a limit.
      const raise = () => openExceededLimits(limits, { isLater: params?.isScheduled, onRaised: enterAgain });
      const label = t(stop === 'noLocalLimit' ? 'remit.limit.set' : 'remit.limit.raise');
      // The maximum can't be raised, so that notice offers no button.
      showNotice(stop, stop === 'maxLimit' ? undefined : { label, onPress: raise });
    }
    return false;
  }

  // Without a currency, the one given to the hook applies. The retry passes on the currency in use
  // here, so a choice made for this entry survives the detour to the limits.
  async function openInput(currency = buyCurrency) {
    const params = { toAccountId, buyCurrency: currency };
    if ((await mayRemit()) && (await checkLimits(params, () => enterRemitFlow(currency))))
      openFlow({
        screen: 'RemitInput',
        params: { ...params, originalSourceAmount: amount, originalTargetAmount: targetAmount, sellCurrency },
      });
  }

  async function openInstructionInput() {
    const target = { toAccountId, buyCurrency, isScheduled: true };
    // The limits are read only once the customer may remit, so at most one notice is shown. Either
    // check has already told the customer why it failed.
    if (!(await mayRemit()) || !(await checkLimits(target, enterInstructionFlow))) return;
    const params = { sourceCurrency: sellCurrency, targetCurrency: buyCurrency, toRecipientId: toAccountId };
    openFlow({ screen: 'RemitInstructionInput', params });
  }

  // Of the checks above, only the restriction applies here; remit limits, maintenance and balances
  // are not looked at.
  async function openCrossBorderFlow(
    step: CrossBorderSteps,
    fpsStatusColor?: PaymentRailStatusColorCodeEnum,
    payee?: Contact,
  ) {
    if (await readIsRestricted()) return showRestriction();
    const prepared = await preparePayee(payee);
    // Undefined is normal when no payee was given, and the flow then opens empty. With a payee it
    // means that the preparation failed, so the flow stays closed.
    if (payee && !prepared) return;
    // The amount is added here because the preparation doesn't know it. An amount of 0 is dropped
    // by `spreadSyncData`, as if none had been given.
    const params = { syncStep: step, syncData: prepared && spreadSyncData({ ...prepared, amount }), fpsStatusColor };
    runInFront(() => NavigationService.navigateWithParams(Routes.CrossBorderFpsFlowScreen, params));
  }

  // Screens load while the checks run, and nothing waits for them. The catch also matters for the
  // two resets at the end: if an error got past it, `isEntering` would stay true and later
  // attempts would do nothing.
  async function enter(route: RouteName, checkAndOpen: () => Promise<unknown>) {
    if (isEntering.current) return;
    isEntering.current = true;
    setIsLoading(true);
    void preloadScreens(route);
    await checkAndOpen().catch((error: unknown) =>
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) }),
    );
    isEntering.current = false;
    setIsLoading(false);
  }

  function enterRemitFlow(currency?: CurrencyCode) {
    return enter(Routes.RemitStack, () => openInput(currency));
  }

  function enterInstructionFlow() {
    return enter(Routes.RemitStack, openInstructionInput);
  }

  // The caller has to render `modals`, or a failed check ends without a visible reason.
  return {
    isLoading,
    enterRemitFlow,
    enterInstructionFlow,
    enterCrossBorderFlow: (step: CrossBorderSteps, fpsStatusColor?: PaymentRailStatusColorCodeEnum) =>
      enter(Routes.CrossBorderFpsFlowScreen, () => openCrossBorderFlow(step, fpsStatusColor)),
    payMainlandPayee: (payee: Contact) =>
      enter(Routes.CrossBorderFpsFlowScreen, () =>
        openCrossBorderFlow(CrossBorderSteps.INPUT_DETAILS, undefined, payee),
      ),
    modals: (
      <>
        {errorAlert}
        {errorPopup}
      </>
    ),
  };
}
