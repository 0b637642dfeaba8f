import '#/domain/cards/spendingAccount/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { openSpendingAccount } from '#/domain/cards/spendingAccount/openSpendingAccount';
import './texts';

export const PRODUCT_SIZE = 100;

/** The row lies across the lower edge of the header. */
export const productRow = {
  flexDirection: 'row',
  gap: Spacings.S,
  marginTop: -PRODUCT_SIZE / 2,
  marginHorizontal: Spacings.L,
} as const;

export function HubProducts({ isLinkedToCredit }: { isLinkedToCredit: boolean }) {
  const t = useTranslation();
  return (
    <View testID="CardHubProducts" style={productRow}>
      <Product
        icon="settings"
        label={t('cards.hub.settings')}
        onPress={() => NavigationService.navigateWithParams(Routes.CardSettings)}
      />
      <Product
        icon={isLinkedToCredit ? 'credit' : 'wallet'}
        label={t(isLinkedToCredit ? 'cards.account.credit' : 'cards.account.main')}
        onPress={() => openSpendingAccount(isLinkedToCredit)}
      />
      <Product
        icon="rewards"
        label={t('cards.hub.rewards')}
        onPress={() => NavigationService.navigateWithParams(Routes.RewardsHubHome, { source: 'Card hub' })}
      />
    </View>
  );
}

function Product({ icon, label, onPress }: { icon: KivIconName; label: string; onPress: () => void }) {
  return (
    <PressableOpacity onPress={onPress} rootStyle={[styles.tile, Shadows.moduleShadow]} viewStyle={styles.content}>
      <IconCircle icon={icon} color={Colors.Primary.brand} backgroundColor={Colors.Supporting.selection} />
      <Text type="Label2MediumBlack" textAlign="center" mt="S">
        {label}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: PRODUCT_SIZE,
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  content: { alignItems: 'center', paddingVertical: Spacings.SM, paddingHorizontal: Spacings.XS },
});
