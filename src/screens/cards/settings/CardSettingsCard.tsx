import { StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { isInUse } from '#/domain/cards/data/cardUses';
import { AddToWalletModule } from '../phoneWallet/AddToWalletModule';
import { CardSettingOptions, type CardSettingOptionsProps } from './CardSettingOptions';

export function CardSettingsCard(props: CardSettingOptionsProps) {
  const { mainCard, hasCreditAccount } = props;
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);
  return (
    <View style={[styles.sheet, clearOfTabBar]}>
      <AddToWalletModule cardId={mainCard.id} isCardLocked={!isInUse(mainCard)} hasCreditAccount={hasCreditAccount} />
      <CardSettingOptions {...props} />
    </View>
  );
}

const RADIUS = Theme.borderRadius.xl;

const styles = StyleSheet.create({
  sheet: {
    flexGrow: 1,
    marginTop: -RADIUS,
    paddingTop: Spacings.L,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Colors.Primary.white,
  },
});
