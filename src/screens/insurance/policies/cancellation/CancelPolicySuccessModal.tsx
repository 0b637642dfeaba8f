import './texts';
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { MenuModalMainIcon } from '#/designKit/successMenu/MenuModalMainIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { isVisible: boolean; refund: number; onClose: () => void };

export function CancelPolicySuccessModal({ isVisible, refund, onClose }: Props) {
  const t = useTranslation();
  const title = t('insurance.cancelPolicy.successModal.title');
  return (
    <CustomMenuModal
      isVisible={isVisible}
      onClose={onClose}
      theme="Trust"
      hideCancelButton
      aria-label={title}
      primaryBtn={{ label: t('insurance.cancelPolicy.successModal.cta'), onPress: onClose }}
    >
      <View style={styles.content}>
        <MenuModalMainIcon icon="tick" />
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {title}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center">
          {refund > 0
            ? t('insurance.cancelPolicy.successModal.refunded', { amount: inHkd(refund) })
            : t('insurance.cancelPolicy.successModal.subtitle')}
        </Text>
      </View>
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: Spacings.S, padding: Spacings.L } });
