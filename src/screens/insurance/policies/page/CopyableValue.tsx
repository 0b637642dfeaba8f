import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { label: string; value: string; accessory?: ReactNode };

/** A number or an address, with the button that copies it. */
export function CopyableValue({ label, value, accessory }: Props) {
  const t = useTranslation();
  const copy = useCopyToClipboard(value);
  return (
    <View style={styles.row}>
      <View>
        <Text type="Label2LightGrey700">{label}</Text>
        <Text type="H4MediumBlack" hasTabularFigures>
          {value}
        </Text>
      </View>
      <View style={styles.buttons}>
        <PressableOpacity
          aria-label={t('insurance.policyDetails.copyValue', { label })}
          onPress={copy}
          viewStyle={styles.button}
        >
          <Icon name="copy" size={16} />
          <Text type="Label2MediumBlack">{t('insurance.policyDetails.copy')}</Text>
        </PressableOpacity>
        {accessory}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    width: 90,
    height: 32,
    borderWidth: 1.5,
    borderRadius: Spacings.ML,
    borderColor: Colors.Primary.black,
  },
});
