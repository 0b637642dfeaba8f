import { useRef, useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { PaymentCurrency, type PaymentRailStatusColorCodeEnum as RailColour } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { startInFront } from '#/core/navigation/startInFront';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { ACCOUNTS_VARIABLES } from '#/domain/accounts/data/useDepositAccounts';
import { CreditAccountDocument } from '#/domain/credit/credit.generated';
import { type Contact, convertGQLPayeeWithAccount, getPayeeId } from '../../payees/model/contacts';
import { payeeToIdentifier } from '../../payees/model/identifiers';
import type { Payee } from '../../payees/model/Payee';
import type { PaymentAccounts } from '../account/sourceAccounts';
import { usePaymentErrors } from '../errors/usePaymentErrors';
import type { PaymentData } from '../PaymentData';
import { PaymentSteps } from '../PaymentSteps';
import { FpsStatusPopup } from '../rail/FpsStatusPopup';
import { checkFpsStatus } from '../rail/railGates';
import { checkEnterJourneyBalanceValidation, holdsMoney } from './checkEnterJourneyBalanceValidation';
import { meetNewHolder } from './meetNewHolder';
import { spreadSyncData } from './spreadSyncData';
import { useCheckSuspiciousBank } from './useCheckSuspiciousBank';
import { useEnterJourneyAmountValidationModals } from './useEnterJourneyAmountValidationModals';
import { usePrepareBankPayment } from './usePrepareBankPayment';
import { toPayeeFacts, usePreparePayment } from './usePreparePayment';
import { useTransferLimitGate } from './useTransferLimitGate';

/** The payee is an entry of one of the lists, or anybody else whose address is known. */
type Target = { step: PaymentSteps; payee?: Contact | Payee; amount?: number; laisee?: PaymentData['laisee'] };

/** Without a rail colour the payment goes by RTGS. */
type Entry = Target & { fpsStatusColor?: RailColour; currency?: PaymentCurrency; entryPoint?: string };

/** The credit account is left out when the others have money: nobody has to wait for it then. */
export async function fetchAccounts(): Promise<PaymentAccounts> {
  const credit = apolloClient.query({ query: CreditAccountDocument }).catch(() => undefined);
  const deposits = await apolloClient.query({ query: AccountsDocument, variables: ACCOUNTS_VARIABLES });
  const { mainAccount, subAccounts = [] } = deposits.data?.customer ?? {};
  if (!mainAccount) throw new AppError(FrontendErrorCodes.MissingRequiredData);
  const own = { mainAccount, subAccounts };
  if (holdsMoney(own, PaymentCurrency.Hkd)) return { ...own, creditAccount: null };
  return { ...own, creditAccount: (await credit)?.data?.creditAccount ?? null };
}

export async function buyCurrency(currency: PaymentCurrency) {
  const runInFront = startInFront();
  const { mainAccount } = await fetchAccounts();
  const id = getCurrencyBalance(currency, mainAccount.currencyBalances)?.id;
  runInFront(() =>
    NavigationService.navigateWithParams(Routes.ForeignExchangeStack, {
      screen: 'ForeignExchangeInputs',
      params: { initBuySelection: { id, currency } },
    }),
  );
}

const isContact = (payee: Contact | Payee): payee is Contact => '__typename' in payee;

/** The way into the payment flow. A check that fails says why through `modals`, which the screen renders. */
export function useEnterPaymentFlowValidation() {
  const { handleError, errorPopup } = usePaymentErrors();
  const { checkBank } = useCheckSuspiciousBank();
  const { prepareBankPayment } = usePrepareBankPayment(handleError);
  const { preparePayment } = usePreparePayment(handleError);
  const { checkIsTransferLimitReady, limitAlert } = useTransferLimitGate();
  const railPopup = useIsVisible();
  const [railColour, setRailColour] = useState<RailColour>();
  const [isLoading, setIsLoading] = useState(false);
  const isEntering = useRef(false);
  const runInFront = useRunInFront();

  const { showInsufficientAccountBalanceModal, insufficientBalanceModal } = useEnterJourneyAmountValidationModals({
    onFX: buyCurrency,
  });

  async function preparePayee(given: Contact | Payee): Promise<Partial<PaymentData> | undefined> {
    const payeeId = isContact(given) ? getPayeeId(given) : given.id;
    const payee = isContact(given) ? convertGQLPayeeWithAccount(given) : given;
    const identifier = payeeToIdentifier(payee);
    const { account } = identifier;
    if (account) {
      const { isSuspicious } = await checkBank(account.bankCode, account.accountNumber);
      const prepared = await prepareBankPayment({ payeeId, bankAccount: account });
      if (!prepared) return undefined;
      const { newHolder, ...facts } = prepared;
      return { payee: meetNewHolder(payee, newHolder), isSuspicious, ...facts };
    }
    const prepared = await preparePayment({ payeeId, identifier });
    // An account beside the proxy is not where the money goes.
    return (
      prepared && {
        ...toPayeeFacts(prepared),
        payee: meetNewHolder({ ...payee, account: undefined }, prepared.newHolder),
      }
    );
  }

  function passesRail(colour: RailColour | undefined, data?: Partial<PaymentData>) {
    if (!colour || checkFpsStatus(colour, data)) return true;
    setRailColour(colour);
    railPopup.show();
    return false;
  }

  async function checkAndOpen({ step, payee, amount, laisee, fpsStatusColor, entryPoint, ...entry }: Entry) {
    let { currency } = entry;
    /** Whoever is saved in Hong Kong dollars can get those, where they can’t get again what they got before. */
    const chooseHkdUnless = (isPossible = false) => {
      if (currency && payee?.currency === PaymentCurrency.Hkd && !isPossible) currency = PaymentCurrency.Hkd;
    };

    // The customer's own code, which is for being paid, needs no money. Each scanned code names its own rail.
    if (step !== PaymentSteps.SET_QR_CODE) {
      if (!passesRail(fpsStatusColor)) return;
      const accounts = await fetchAccounts();
      chooseHkdUnless(currency && holdsMoney(accounts, currency));
      const needed = currency ?? (payee && PaymentCurrency.Hkd);
      const check = { ...accounts, currency: needed, showInsufficientAccountBalanceModal };
      if (!checkEnterJourneyBalanceValidation(check)) return;
    }

    const prepared = payee && (await preparePayee(payee));
    if (payee) {
      const mayPay = prepared && passesRail(fpsStatusColor, prepared);
      if (!mayPay || !(await checkIsTransferLimitReady(prepared.isRegisteredPayee))) return;
    }
    // They may be paid at another bank by now.
    chooseHkdUnless(currency && prepared?.payeeCurrencies?.includes(currency));
    const syncData = spreadSyncData({ ...prepared, amount, laisee, currency, supportRtgs: !fpsStatusColor });
    const params = { syncStep: step, syncData, fpsStatusColor, entryPoint };
    runInFront(() => NavigationService.navigateWithParams(Routes.PaymentFlow, params));
  }

  async function enter(entry: Entry) {
    if (isEntering.current) return;
    isEntering.current = true;
    setIsLoading(true);
    void preloadScreens(Routes.PaymentFlow);
    await checkAndOpen(entry).catch((error: unknown) => handleError({ error }));
    isEntering.current = false;
    setIsLoading(false);
  }

  return {
    isLoading,
    navigateToPaymentFlowIfPossible: (
      target: Target,
      fpsStatusColor: RailColour,
      currency?: PaymentCurrency,
      entryPoint?: string,
    ) => enter({ ...target, fpsStatusColor, currency, entryPoint }),
    navigateToRtgsFlowIfPossible: (target: Target) => enter({ ...target, currency: PaymentCurrency.Usd }),
    modals: (
      <>
        {errorPopup}
        {limitAlert}
        {insufficientBalanceModal}
        <FpsStatusPopup isVisible={railPopup.isVisible} fpsStatusColor={railColour} onCancel={railPopup.hide} />
      </>
    ),
  };
}
