import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MerchantLogo } from '#/domain/content/posts/MerchantLogo';

const LOGO_SIZE = 64;

export function Merchant({ merchant }: { merchant: { merchantLogo?: ImageSourcePropType; title: string } }) {
  return (
    <View style={styles.tile}>
      <MerchantLogo source={merchant.merchantLogo} size={LOGO_SIZE} />
      <Text type="Label2LightBlack" textAlign="center" mt="S">
        {merchant.title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', paddingHorizontal: Spacings.XS } });
