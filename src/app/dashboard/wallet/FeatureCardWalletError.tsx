import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { FeatureCardWalletLoading } from './FeatureCardWalletLoading';
import './texts';

type Props = { refetch: () => void; dragging: boolean; height: number };

export function FeatureCardWalletError({ refetch, dragging, height }: Props) {
  const t = useTranslation();
  return (
    <View>
      <FeatureCardWalletLoading dragging={dragging} height={height} />
      <View style={[StyleSheet.absoluteFill, styles.block]}>
        <Text type="H4BoldBlack" textAlign="center" role="alert" allowFontScaling={false}>
          {t('errors.featureCards.title')}
        </Text>
        <Text type="Label2LightBlack" textAlign="center" my="S" allowFontScaling={false}>
          {t('errors.featureCards.subtitle')}
        </Text>
        <Button size="SM" theme="light" label={t('errors.featureCards.button')} onPress={refetch} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacings.M },
});
