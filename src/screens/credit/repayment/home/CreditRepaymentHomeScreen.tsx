import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { Colors } from '#/designKit/colors/Colors';
import { CreditRepaymentHomeTab } from './CreditRepaymentHomeTab';
import { CreditRulesList } from '../rules/CreditRulesList';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { PayTab } from './PayTab';
import { type ScreenProps } from '#/core/navigation/routes';
import { ScrollView } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { TabViewHeader } from '#/designKit/tabView/TabViewHeader';
import { Theme } from '#/designKit/theme/Theme';
import { useCreditRules } from '../rules/useCreditRules';
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';

export function CreditRepaymentHomeScreen({ route }: ScreenProps<'CreditRepaymentHome'>) {
  const t = useTranslation();
  const [tab, setTab] = useState<string>(route.params?.tab ?? CreditRepaymentHomeTab.PAY);

  return (
    <FlowWrapper hasHeader leftComponent={BackButtonProps} centerComponent={t('lending.credit.repay.home')}>
      <TabViewHeader
        selectedTab={tab}
        onTabChange={setTab}
        tabs={Object.values(CreditRepaymentHomeTab).map((key) => ({ key, title: t(`lending.credit.repay.tab.${key}`) }))}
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
