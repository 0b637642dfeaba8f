import '../account/texts';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CreditTileType, Dot } from '../account/CreditProgressBar';

const LOGO = { width: 115, height: 66 };

export function CreditTile({ type, amount, onPress }: { type: CreditTileType; amount: string; onPress: () => void }) {
  const t = useTranslation();
  const isCredit = type === CreditTileType.CREDIT;
  return (
    <PressableOpacity onPress={onPress} rootStyle={styles.tile} viewStyle={styles.content}>
      <View style={styles.title}>
        <Dot type={type} />
        <Text type="Label2LightGrey700">
          {t(isCredit ? 'lending.creditAccount.creditSpent' : 'lending.creditAccount.loans')}
        </Text>
      </View>
      <Text type="Label1BoldBlack" hasTabularFigures>
        {amount}
      </Text>
      <View style={styles.logo}>
        <Image
          aria-hidden
          source={getImage(isCredit ? 'creditSpent' : 'noticePositiveBalance')}
          resizeMode="contain"
          style={styles.image}
        />
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, overflow: 'hidden', borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
  content: { height: 144, gap: Spacings.XS, padding: Spacings.SM },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  logo: {
    ...LOGO,
    position: 'absolute',
    right: Spacings.S,
    bottom: Spacings.S,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
  image: { width: 56, height: 56 },
});
