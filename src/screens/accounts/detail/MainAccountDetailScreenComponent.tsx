/*
 * Draws the main account's screen: its HKD balance and interest, its rules, four action buttons, a
 * menu and a payroll banner. The account comes in from the parent, while the rules, sweep
 * accounts, interest rate and standard menu entries come from hooks called here. All of it goes
 * into the account frame that the currency screens use as well. The one piece of state kept here
 * is whether the account information drawer is open.
 */
import { PayrollSwitchEntryBanner } from '../payroll/PayrollSwitchEntryBanner';
import '../copy/texts';
import { useSweepAccounts } from '../rules/sweep/useSweepAccounts';
import { TimeDepositEntryPoints } from '../timeDeposits/timeDepositTaggings';
import { trackTimeDepositEntry } from '../timeDeposits/trackTimeDepositEntry';
import '#/domain/accounts/data/texts';
import '../rules/texts';
import '../home/texts';
import '#/components/moreMenu/texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { AccountInformationDrawer } from '#/domain/payments/receiving/AccountInformationDrawer';
import type { MainAccountWithNumberFragment } from '#/domain/payments/receiving/mainAccountDetail.generated';
import { useAccountRules } from '#/domain/payments/rules/useAccountRules';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { navigateToCasaStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import { useEffectiveInterestRate } from '../interest/useEffectiveInterestRate';
import { navigateToTimeDepositOpening } from '../timeDeposits/navigateToTimeDepositOpening';
import { InformationSection } from './InformationSection';
import { AccountDetailScreen } from './shell/AccountDetailScreen';
import './texts';

type Props = {
  /**
   * Undefined while loading and after a failure, so each field is read with `?.` and the frame is
   * drawn without them.
   */
  mainAccount: MainAccountWithNumberFragment | undefined;
  isLoading: boolean;
  /**
   * Also true when loading ended without an account.
   */
  hasError: boolean;
  /**
   * Loads the account again but not the rules, which have a retry of their own.
   */
  refetch: () => Promise<unknown>;
};

export function MainAccountDetailScreenComponent({ mainAccount, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const standardMenuItems = useStandardMenuItems();
  const information = useIsVisible();
  // This screen shows only the HKD side of an account that can hold several currencies, so the
  // rate and the balance are both picked for HKD.
  const interestRate = useEffectiveInterestRate(CurrencyCode.HKD);
  // The id is undefined until the account has loaded, so the rules can't be looked up by it before
  // then.
  const rulesQuery = useAccountRules(mainAccount?.id);
  // A single sweep account is not enough: with 0 or 1, or before the list has arrived, no rule can
  // be added from here, and with 2 it can.
  const hasGoal = (useSweepAccounts().accounts?.length ?? 0) > 1;
  const addRule = () => NavigationService.navigateWithParams(Routes.RecurringSweep, {});
  const hkd = getCurrencyBalance(CurrencyCode.HKD, mainAccount?.currencyBalances);

  // The two rule handlers are handed over only when they apply: retrying after the rules failed to
  // load, and adding once there are enough sweep accounts. The drawer is a sibling of the frame
  // and is opened by the last action button.
  return (
    <>
      <AccountDetailScreen
        isLoading={isLoading}
        hasError={hasError}
        refetchQueries={refetch}
        id={mainAccount?.id}
        isMainAccount
        name={t('accounts.accountName.main')}
        balance={hkd?.balance}
        currencyCode={CurrencyCode.HKD}
        backgroundPattern="KivAccount"
        interestRate={interestRate}
        interestEarnedCurrentMonth={hkd?.interestEarnedCurrentMonth}
        rules={rulesQuery.rules}
        onRetryRules={rulesQuery.hasError ? rulesQuery.refetch : undefined}
        onAddRulePress={hasGoal ? addRule : undefined}
        informationComponent={<InformationSection account={mainAccount} />}
        actionsModuleProps={[
          {
            label: t('accounts.actions.moneyIn'),
            icon: 'add',
            onPress: () => NavigationService.navigateWithParams(Routes.AddMoneyModal),
          },
          {
            label: t('accounts.detail.action.move'),
            icon: 'balanceTransfer',
            // No parameters are passed, so neither side of the transfer is preset, whereas the
            // invest button of a currency's screen presets the receiving account.
            onPress: () => NavigationService.navigateWithParams(Routes.OwnAccountTransferStack),
          },
          {
            label: t('accounts.detail.action.timeDeposit'),
            icon: 'timeDeposit',
            onPress: () => {
              // Tracked before navigating, with the tag for this screen's button, so that entries
              // from here can be told from others.
              trackTimeDepositEntry(TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_MAIN_ACCOUNT);
              // Presets HKD to match the balance on this screen; the time deposit offer on a
              // currency's screen presets that currency instead.
              navigateToTimeDepositOpening({ denomination: CurrencyCode.HKD });
            },
          },
          { label: t('accounts.detail.action.information'), icon: 'moreInfo', onPress: information.show },
        ]}
        menuItems={[
          { name: t('accounts.general.statement.CTA'), onPress: navigateToCasaStatementsScreen },
          {
            name: t('accounts.copy.title'),
            onPress: () => NavigationService.navigateWithParams(Routes.CopyKivAccount),
          },
          ...standardMenuItems,
        ]}
      >
        <PayrollSwitchEntryBanner />
      </AccountDetailScreen>
      <AccountInformationDrawer isVisible={information.isVisible} hide={information.hide} />
    </>
  );
}
