/*
 * Maps the statement routes to their components. The list and the credit statement share one
 * proxy, which turns the params of the route, the offboarding state and a feature flag into the
 * page to show. The proxy draws the top bar and the background itself, whichever page stands
 * below.
 */
import { StyleSheet, View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { AccountType } from '#/core/graphql/schema.generated';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { hasOffboardingSelector } from '#/domain/offboarding/offboardingSlice';
import { CreditStatement } from './credit/CreditStatement';
import { StatementList } from './list/StatementList';
import { StatementDetailScreen } from './StatementDetailScreen';
import { StatementListScreen } from './StatementListScreen';

/**
 * Adds the flag to the typed names, one of which is passed to useIsCustomerFeatureFlagEnabled
 * below.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    kiv_credit_statement_ui_v2: true;
  }
}

function StatementStack() {
  return <FeatureStack name={Routes.StatementStack} initialRouteName={Routes.StatementList} />;
}

/**
 * With the flag off both routes lead to StatementListScreen, so the name of the route matters only
 * with it on.
 */
function StatementScreenProxy({ route }: ScreenProps<'StatementList' | 'CreditStatement'>) {
  const isSecondVersion = useIsCustomerFeatureFlagEnabled('kiv_credit_statement_ui_v2');
  // The params may be left out as a whole, hence the empty object to read from.
  const { accountType = AccountType.Credit, showOffboardingInsightBox = false, navAnimation } = route.params ?? {};
  const hasOffboarding = useTypedSelector(hasOffboardingSelector);
  // Either source is enough for the box: the param from the caller or an offboarding in the store.
  const list = { accountType, showOffboardingInsightBox: showOffboardingInsightBox || hasOffboarding };
  const Body = route.name === Routes.CreditStatement ? CreditStatement : StatementList;

  // A screen that came up from the bottom gets a close button, any other a back button.
  return (
    <View style={styles.screen}>
      <TopNavBar
        isTransparent
        leftComponent={navAnimation === NavigationAnimation.FromBottom ? CloseButtonProps : BackButtonProps}
      />
      {isSecondVersion ? <Body {...list} /> : <StatementListScreen {...list} />}
    </View>
  );
}

export const screens = {
  StatementStack,
  StatementList: StatementScreenProxy,
  StatementDetail: StatementDetailScreen,
  CreditStatement: StatementScreenProxy,
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Supporting.background } });
