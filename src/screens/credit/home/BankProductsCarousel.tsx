import './texts';
import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { openCreditBoost, useBorrowingEntries } from './useBorrowingEntries';

export const CAROUSEL_ITEM_WIDTH = 100;
export const CAROUSEL_ITEM_HEIGHT = 82;
const ICON_SIZE = 40;

export function BankProductsCarousel() {
  const t = useTranslation();
  const { entries, boostAmount, isLoading } = useBorrowingEntries();
  const products = [
    ...entries.map(({ id, icon, onPress }) => ({ id, icon, onPress })),
    ...(boostAmount ? [{ id: 'creditBoost', icon: 'ChevronDoubleUp', onPress: openCreditBoost } as const] : []),
    {
      id: 'limit',
      icon: 'creditLimitIncrease',
      onPress: () => NavigationService.navigateWithParams(Routes.CreditLimitManage),
    } as const,
    {
      id: 'calculator',
      icon: 'calculator',
      onPress: () => NavigationService.navigateWithParams(Routes.RepaymentCalculator),
    } as const,
  ];

  return (
    <SidewaysScrollView style={styles.carousel} contentContainerStyle={styles.row}>
      {isLoading
        ? [1, 2, 3].map((key) => (
            <RectangleLoadingSkeleton
              key={key}
              width={CAROUSEL_ITEM_WIDTH}
              height={CAROUSEL_ITEM_HEIGHT}
              borderRadius="xl"
            />
          ))
        : products.map(({ id, icon, onPress }) => (
            <PressableOpacity key={id} onPress={onPress} viewStyle={styles.tile}>
              <IconCircle
                icon={icon}
                size={ICON_SIZE - 2 * Spacings.S}
                color={Colors.Primary.brand}
                backgroundColor={Colors.Supporting.selection}
              />
              <Text type="Label2MediumBlack" textAlign="center">
                {t(`lending.creditAccount.product.${id}`)}
              </Text>
            </PressableOpacity>
          ))}
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  carousel: { marginBottom: Spacings.L },
  row: { gap: Spacings.SM, paddingHorizontal: Spacings.L },
  tile: {
    width: CAROUSEL_ITEM_WIDTH,
    minHeight: CAROUSEL_ITEM_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.XXS,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
