import './texts';
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const BUTTON_SIZE = 24;

export function CopyDetailRow({ label, value }: { label: string; value: string }) {
  const t = useTranslation();
  const copy = useCopyToClipboard(value);
  return (
    <View style={styles.itemWithButton}>
      <View style={styles.texts}>
        <Text type="Label2LightGrey700">{label}</Text>
        <Text type="H4MediumBlack" hasTabularFigures>
          {value}
        </Text>
      </View>
      <PressableOpacity aria-label={t('accounts.information.copy', { label, value })} onPress={copy}>
        <CircleView size={BUTTON_SIZE} backgroundColor={Colors.Primary.black}>
          <Icon name="copy" size={14} color={Colors.Primary.white} />
        </CircleView>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  itemWithButton: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    marginTop: Spacings.ML,
    paddingHorizontal: Spacings.L,
  },
  texts: { flex: 1, gap: Spacings.XXS },
});
