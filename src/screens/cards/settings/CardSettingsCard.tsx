import { StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { isInUse } from '#/domain/cards/data/cardUses';
import { useCanSwitchLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { useIsWalletLoading } from '#/domain/cards/phoneWallet/walletHooks';
import { AddToWalletModule } from '../phoneWallet/AddToWalletModule';
import { CardSettingOptionsListItem } from './CardSettingOptionsListItem';
import { type CardSettingOptionsProps, useCardSettingOptions } from './useCardSettingOptions';

type Props = CardSettingOptionsProps & { isLoading: boolean };

export function CardSettingsCard({ isLoading, ...cards }: Props) {
  const { mainCard, hasCreditAccount } = cards;
  const options = useCardSettingOptions(cards);
  const mayAddToWallet = hasCreditAccount && isInUse(mainCard);
  const isWalletLoading = useIsWalletLoading() && mayAddToWallet;
  const isSwitchLoading = useCanSwitchLinkedAccount().isLoading;
  const areOptionsLoading = useBriefWait(isLoading || isSwitchLoading);
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);
  if (options.length === 0 && !areOptionsLoading) return <View style={clearOfTabBar} />;
  return (
    <View style={[styles.sheet, clearOfTabBar]}>
      <CardsInTurn>
        <Turn isSettled={!areOptionsLoading && !isWalletLoading}>
          {mayAddToWallet && <AddToWalletModule cardId={mainCard.id} />}
          {(isWalletLoading || (areOptionsLoading && !mayAddToWallet)) && (
            <View style={styles.placeholder}>
              <RectangleLoadingSkeleton width="100%" height={104} borderRadius="l" />
            </View>
          )}
        </Turn>
        <Turn isSettled={!areOptionsLoading}>
          {options.map((option) => (
            <CardSettingOptionsListItem key={option.iconName} {...option} />
          ))}
        </Turn>
      </CardsInTurn>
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
  placeholder: { marginHorizontal: Spacings.L, marginBottom: Spacings.L },
});
