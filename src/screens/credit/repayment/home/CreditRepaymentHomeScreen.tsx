import { StyleSheet } from 'react-native';
import '../texts';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { TabViewHeader } from '#/designKit/tabView/TabViewHeader';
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

  return (
    <FlowWrapper
      hasHeader
      headerBackgroundColor={Colors.Supporting.background}
      leftComponent={BackButtonProps}
      centerComponent={t('lending.credit.repay.home')}
    >
      <TabViewHeader
        selectedTab={tab}
        onTabChange={setTab}
        tabs={Object.values(CreditRepaymentHomeTab).map((key) => ({
          key,
          title: t(`lending.credit.repay.tab.${key}`),
        }))}
      />
      <GeneralPullToRefresh backgroundColor={Colors.Supporting.background}>
        <ScrollView key={tab} style={styles.page} contentContainerStyle={styles.content}>
          {tab === CreditRepaymentHomeTab.PAY ? <PayTab /> : <ScheduleTab />}
        </ScrollView>
      </GeneralPullToRefresh>
    </FlowWrapper>
  );
}

function ScheduleTab() {
  return <CreditRulesList rules={useCreditRules()} />;
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.M, padding: Spacings.L, paddingBottom: Theme.bottomSpace },
});
