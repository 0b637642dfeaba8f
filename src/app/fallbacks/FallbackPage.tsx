import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

/** What stands in a screen's place, with the way back where there is one. */
export function FallbackPage({ children, testID }: { children: ReactNode; testID?: string }) {
  const navigation = use(NavigationContext);

  return (
    <View style={styles.page} testID={testID}>
      {navigation?.canGoBack() && <TopNavBar isTransparent leftComponent={BackButtonProps} />}
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
    paddingBottom: NAV_BAR_HEIGHT,
  },
});
