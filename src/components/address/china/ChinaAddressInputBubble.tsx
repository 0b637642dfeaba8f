import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import '../texts';

const ICON_SIZE = 16;

export function ChinaAddressInputBubble({ bubbleStyles }: { bubbleStyles?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  return (
    <View style={[styles.bubble, bubbleStyles]}>
      <Icon name="moreInfo" size={ICON_SIZE} />
      <View style={styles.label}>
        <Text type="Label2LightBlack">{t('common.addressGroup.china.bubble.label')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    marginBottom: Spacings.XXL,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.selection,
  },
  label: { flexShrink: 1 },
});
