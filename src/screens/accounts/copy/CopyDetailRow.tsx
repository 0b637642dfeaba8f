/*
 * Shows a labelled value in a row that copies the value when pressed. The whole row is the button,
 * and the round icon at its end only marks it as such, so the small circle need not be hit.
 */
import { View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Spacings } from '#/designKit/theme/Spacings';
import '../detail/texts';
import { StyleSheet } from 'react-native';
import { Text } from '#/designKit/text/Text';

const BUTTON_SIZE = 24;

/**
 * The spoken label holds both the label and the value, since a screen reader reads it in place of
 * the texts inside the button. What is copied is the value exactly as displayed, without its
 * label.
 */
export function CopyDetailRow({ label, value }: { label: string; value: string }) {
  const t = useTranslation();
  const copy = useCopyToClipboard(value);
  return (
    <PressableOpacity
      aria-label={t('accounts.information.copy', { label, value })}
      onPress={copy}
      viewStyle={styles.row}
    >
      <View style={styles.texts}>
        <Text type="Label2LightGrey700">{label}</Text>
        <Text type="H4MediumBlack" hasTabularFigures>
          {value}
        </Text>
      </View>
      <CircleView size={BUTTON_SIZE} backgroundColor={Colors.Primary.black}>
        <Icon name="copy" size={14} color={Colors.Primary.white} />
      </CircleView>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    marginVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
  texts: { flex: 1, gap: Spacings.XXS },
});
