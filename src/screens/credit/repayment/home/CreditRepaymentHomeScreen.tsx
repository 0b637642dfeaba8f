import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { Pager } from '#/designKit/tabView/Pager';
import { TabViewHeader } from '#/designKit/tabView/TabViewHeader';
import { useDimensions } from '#/designKit/theme/useDimensions';
import '../texts';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { CreditRulesList } from '../rules/CreditRulesList';
import { useCreditRules } from '../rules/useCreditRules';
import { CreditRepaymentHomeTab } from './CreditRepaymentHomeTab';
import { PayTab } from './PayTab';

export function CreditRepaymentHomeScreen({ route }: ScreenProps<'CreditRepaymentHome'>) {
  const t = useTranslation();
  const [tab, setTab] = useState<string>(route.params?.tab ?? CreditRepaymentHomeTab.PAY);

  const { width } = useDimensions();
  const tabs = Object.values(CreditRepaymentHomeTab).map((key) => ({
    key,
    title: t(`lending.credit.repay.tab.${key}`),
    content: <TabPage>{key === CreditRepaymentHomeTab.PAY ? <PayTab /> : <ScheduleTab />}</TabPage>,
  }));

  return (
    <FlowWrapper
      hasHeader
      headerBackgroundColor={Colors.Supporting.background}
      leftComponent={BackButtonProps}
      centerComponent={t('lending.credit.repay.home')}
    >
      <TabViewHeader selectedTab={tab} onTabChange={setTab} tabs={tabs} />
      <Pager
        pages={tabs}
        index={tabs.findIndex(({ key }) => key === tab)}
        onIndexChange={(index) => setTab(tabs[index]?.key ?? tab)}
        width={width}
        style={styles.pages}
      />
    </FlowWrapper>
  );
}

function TabPage({ children }: { children: ReactNode }) {
  return (
    <GeneralPullToRefresh backgroundColor={Colors.Supporting.background}>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </GeneralPullToRefresh>
  );
}

function ScheduleTab() {
  return <CreditRulesList rules={useCreditRules()} />;
}

const styles = StyleSheet.create({
  pages: { backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.M, padding: Spacings.L, paddingBottom: Theme.bottomSpace },
});
