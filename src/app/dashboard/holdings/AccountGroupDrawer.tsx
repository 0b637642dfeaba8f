import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Divider } from '#/designKit/divider/Divider';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { toZuzuvOvuvBalance } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import type { DashboardCustomer } from '#/domain/customer/overview/useDashboard';
import { TimeDepositItem } from '#/screens/accounts/home/timeDeposits/TimeDepositItem';
import { goToCreateTimeDeposit, goToEnrolment, goToNewFundsDirect } from './accountActions';
import { getTimeDeposits } from './accountGroups';
import { TotalAmountListItem } from './TotalAmountListItem';
import { ZuzuvOvuvAccountList } from './ZuzuvOvuvAccountList';
import './texts';

export type DrawerKind = 'timeDeposits' | 'zuzuvOvuv' | 'ramplet';

type Props = { kind: DrawerKind; customer: DashboardCustomer; isVisible: boolean; hide: () => void };

export function AccountGroupDrawer({ kind, customer, isVisible, hide }: Props) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();

  const leaveTo = (go: () => void) => () => {
    hide();
    go();
  };
  const buttons: Partial<Record<DrawerKind, ButtonRecord>> = {
    timeDeposits: { label: t('dashboard.timeDeposit.open'), onPress: leaveTo(goToCreateTimeDeposit) },
    ramplet: { label: t('dashboard.group.ramplet.placeAnother'), onPress: leaveTo(goToNewFundsDirect) },
  };

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t(`dashboard.group.${kind}`)}
      onDismiss={hide}
      primaryBtn={buttons[kind]}
    >
      {kind === 'timeDeposits' && (
        <NonScrollableList
          data={getTimeDeposits(customer)}
          keyExtractor={({ item }) => item.id}
          rowSeparator={<Divider mx="M" />}
          renderItem={({ item }) => (
            <TimeDepositItem deposit={item} hasHiddenAccountBalance={hasHiddenBalance} beforeNavigate={hide} />
          )}
        />
      )}
      {kind === 'zuzuvOvuv' && (
        <ZuzuvOvuvAccountList
          balances={customer.zuzuvOvuvAccounts[0]?.currencyBalances.map(toZuzuvOvuvBalance) ?? []}
          hasHiddenAccountBalance={hasHiddenBalance}
          beforeNavigate={hide}
        />
      )}
      {kind === 'ramplet' &&
        customer.bonusInterestAccounts.map(({ id, campaignEnrolmentId, totalBalanceInHKD, currencyBalances }) => {
          const currency = currencyBalances[0]?.currencyCode ?? CurrencyCode.HKD;
          return (
            <TotalAmountListItem
              key={id}
              label={t('dashboard.group.ramplet.account', { currency })}
              hkdAmount={totalBalanceInHKD}
              withHkdEquiv={currency !== CurrencyCode.HKD}
              onPress={leaveTo(() => goToEnrolment(campaignEnrolmentId))}
            />
          );
        })}
    </ScrollViewDrawer>
  );
}
