import './texts';
import { StyleSheet, View } from 'react-native';
import { ImageType } from '#/assets/images/imageTable';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const POINTS = [
  { icon: 'grid', text: 'investments.basketIntro.spread' },
  { icon: 'recurring', text: 'investments.basketIntro.rhythm' },
  { icon: 'Stocks', text: 'investments.basketIntro.yours' },
  { icon: 'risk', text: 'investments.basketIntro.risk' },
] as const;

type Props = { isVisible: boolean; onDismiss: () => void; showCtaButton: boolean; onPressCtaButton: () => void };

export function AssetBasketsInfoDrawer({ isVisible, onDismiss, showCtaButton, onPressCtaButton }: Props) {
  const t = useTranslation();

  return (
    <ScrollViewDrawer
      title={t('investments.basketIntro.title')}
      isVisible={isVisible}
      onDismiss={onDismiss}
      primaryBtn={showCtaButton ? { label: t('investments.basketIntro.cta'), onPress: onPressCtaButton } : undefined}
      scrollViewProps={showCtaButton ? undefined : { tabIndex: 0 }}
    >
      <View style={styles.body}>
        <View style={styles.header}>
          <View style={styles.words}>
            <Text type="H4MediumBlack">{t('investments.basketIntro.description')}</Text>
          </View>
          <Illustration imageType={ImageType.investmentsInvestments} imageSize="MODULE" />
        </View>
        {POINTS.map(({ icon, text }) => (
          <View key={text} style={styles.point}>
            <Icon name={icon} size={24} color={Colors.Primary.brand} />
            <View style={styles.words}>
              <Text type="Label1LightBlack">{t(text)}</Text>
            </View>
          </View>
        ))}
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.M, marginHorizontal: Spacings.L },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  point: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  words: { flex: 1 },
});
