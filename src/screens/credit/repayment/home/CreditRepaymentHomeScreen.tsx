import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import '../texts';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { KRVTabView } from '#/designKit/tabView/KRVTabView';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CreditRepaymentHomeTab } from '#/domain/credit/repayment/CreditRepaymentHomeTab';
import { useCreditRules } from '#/domain/payments/rules/repayment/useCreditRules';
import { CreditPullToRefresh } from '../../account/CreditPullToRefresh';
import { CreditRulesList } from '../rules/CreditRulesList';
import { PayTab } from './PayTab';

export function CreditRepaymentHomeScreen({ route }: ScreenProps<'CreditRepaymentHome'>) {
  const t = useTranslation();
  const [tab, setTab] = useState<string>(route.params?.tab ?? CreditRepaymentHomeTab.PAY);

  const tabs = Object.values(CreditRepaymentHomeTab).map((key) => ({
    key,
    title: t(`lending.credit.repay.tab.${key}`),
    content: <TabPage>{key === CreditRepaymentHomeTab.PAY ? <PayTab /> : <ScheduleTab />}</TabPage>,
  }));

  return (
    <KRVTabView
      headerComponent={<TopNavBar leftComponent={BackButtonProps} centerComponent={t('lending.credit.repay.home')} />}
      tabs={tabs}
      selectedTab={tab}
      onTabChange={setTab}
    />
  );
}

function TabPage({ children }: { children: ReactNode }) {
  return (
    <CreditPullToRefresh backgroundColor={Colors.Supporting.background}>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </CreditPullToRefresh>
  );
}

function ScheduleTab() {
  return <CreditRulesList rules={useCreditRules()} />;
}

const styles = StyleSheet.create({
  content: { gap: Spacings.M, padding: Spacings.L, paddingBottom: Theme.bottomSpace },
});
