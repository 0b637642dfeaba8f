import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { isVisible: boolean; onClose: () => void; title: string; description: string };

export function DoneSheet({ title, description, ...sheet }: Props) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      {...sheet}
      aria-label={title}
      theme="Trust"
      isFooterBlurred={false}
      hideCancelButton
      primaryBtn={{ label: t('common.cta.done'), onPress: sheet.onClose }}
    >
      <View style={styles.body}>
        <CircleView size={40} backgroundColor={Colors.Primary.black}>
          <Icon name="tick" size={24} color={Colors.Primary.white} />
        </CircleView>
        <Text type="H3BoldBlack" textAlign="center">
          {title}
        </Text>
        <Text type="BodyLightBlack" textAlign="center">
          {description}
        </Text>
      </View>
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: Spacings.SM, padding: Spacings.L } });
