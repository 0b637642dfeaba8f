import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCardMargin } from '#/screens/accounts/home/modules/useCardMargin';

export function HomeTab() {
  const paddingHorizontal = useCardMargin();
  const aboveTabBar = useBottomTabBarAwareStyle(Spacings.XXL);
  return (
    <ScrollView>
      <View style={[styles.content, { paddingHorizontal }, aboveTabBar]} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacings.L, paddingTop: Spacings.L } });
