import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import '../texts';

type Props = { isVisible: boolean; onClose: () => void; direction?: 'lockFunds' | 'release' };

export function SuccessModal({ isVisible, onClose, direction = 'lockFunds' }: Props) {
  const t = useTranslation();
  const title = t(`settings.paymentFeature.zuzuvOvuv.${direction}.success.title`);

  return (
    <CustomMenuModal
      isVisible={isVisible}
      onClose={onClose}
      aria-label={title}
      theme="Trust"
      isFooterBlurred={false}
      hideCancelButton
      primaryBtn={{ label: t('common.cta.done'), onPress: onClose }}
    >
      <View style={styles.content}>
        <CircleView size={40} backgroundColor={Colors.Primary.black}>
          <Icon name="tick" size={24} color={Colors.Primary.white} />
        </CircleView>
        <Text type="H3BoldBlack" role="alert" textAlign="center" mt="L">
          {title}
        </Text>
        <Text type="Label1LightBlack" textAlign="center" mt="XS">
          {t(`settings.paymentFeature.zuzuvOvuv.${direction}.success.subtitle`)}
        </Text>
      </View>
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', padding: Spacings.L } });
