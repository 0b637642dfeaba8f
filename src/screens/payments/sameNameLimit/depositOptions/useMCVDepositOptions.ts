/*
 * Builds the deposit options for one condition of the additional limit: header, steps and main
 * button, ready for the drawer. The wording comes from translation keys put together from the
 * option's name, and the steps come from splitting one text into lines. Two queries feed the
 * account details, which go to the bank transfers alone. The options can be shown before those
 * queries answer.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import { useMainAccountDetailQuery } from '#/domain/payments/receiving/mainAccountDetail.generated';
import type { DepositOption } from './DepositOption';
import { MCVAdditionalLimitOption, MCVTransferOrigin } from './DepositOption';
import { extractBankTransferStepperItems, extractStepTitlesFromStr } from './stepperItems';
import '../texts';

/**
 * Shown to the customer as the BIC on the account card, beside the codes that come from the query.
 */
const KORVEL_BIC = 'KIVBHKHH';

/** `close` shuts the drawer that shows an option. */
export function useMCVDepositOptions(option: MCVAdditionalLimitOption, close: () => void): DepositOption[] {
  const t = useTranslation();
  const account = useMainAccountDetailQuery().data?.customer.mainAccount;
  const customer = useGetCustomerQuery().data?.customer;
  // Stays undefined until both the account and the customer have loaded, and the steps then appear
  // without the card. Branch "001" and account "234567" become "001 234567"; last name "Chan" and
  // first name "Tai Man" become "CHAN TAI MAN".
  const details =
    account && customer
      ? {
          bankCode: account.bankCode,
          bicCode: KORVEL_BIC,
          branchAndAccountNumber: `${account.branchCode} ${account.accountNumber}`,
          accountHolderName: `${customer.lastName} ${customer.firstName}`.toUpperCase(),
        }
      : undefined;

  // The name becomes part of the key, so a new transfer origin needs its own title, subtitle and
  // steps among the texts.
  const titles = (name: MCVTransferOrigin | 'pull' | 'timeDeposit') => ({
    title: t(`payment.sameNameTransfer.deposit.${name}.title`),
    subtitle: t(`payment.sameNameTransfer.deposit.${name}.subtitle`),
  });
  const icon = (name: KivIconName) => ({ name, gradient: Gradients.Main.BrandDebit });
  const leadingTo = (route: 'PullFundsFlow' | 'TimeDepositOpening') => ({
    label: t('common.cta.continue'),
    // Closes before it navigates. Without the closing, the drawer would still be marked visible
    // when the customer comes back to this screen.
    onPress() {
      close();
      NavigationService.navigateWithParams(route);
    },
  });
  const bankTransfer = (origin: MCVTransferOrigin): DepositOption => ({
    header:
      origin === MCVTransferOrigin.HongKong
        ? { ...titles(origin), icon: icon('hongKong') }
        : { ...titles(origin), icon: icon('Remit') },
    stepperItems: extractBankTransferStepperItems(t(`payment.sameNameTransfer.deposit.${origin}.steps`), details),
    primaryBtn: { label: t('common.cta.gotIt'), onPress: close },
  });

  const timeDeposit: DepositOption = {
    header: { ...titles('timeDeposit'), icon: icon('timeDeposit') },
    stepperItems: extractStepTitlesFromStr(t('payment.sameNameTransfer.deposit.timeDeposit.steps')),
    primaryBtn: leadingTo(Routes.TimeDepositOpening),
  };
  const pull: DepositOption = {
    header: { ...titles('pull'), icon: icon('topUp') },
    stepperItems: extractStepTitlesFromStr(t('payment.sameNameTransfer.deposit.pull.steps')),
    primaryBtn: leadingTo(Routes.PullFundsFlow),
  };
  // The order here is the order of the rows: pull first, then one bank transfer for each origin in
  // the order the enum declares them. For `TD` the time deposit goes on top, and the other ways
  // stay because they bring in the money for it.
  const waysIn = [pull, ...Object.values(MCVTransferOrigin).map(bankTransfer)];
  return option === MCVAdditionalLimitOption.TD ? [timeDeposit, ...waysIn] : waysIn;
}
