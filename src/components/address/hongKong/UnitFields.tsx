import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { AddressField } from '../AddressField';
import { ValidationLength, validateOptionalAddressField } from '../addressValidation';
import type { AddressGroupProps } from '../mapAddressStateToAddressGroupProps';
import '../texts';

type Unit = Pick<AddressGroupProps, 'flat' | 'floor' | 'block'>;
type Props = Unit & Pick<AddressGroupProps, `onChange${'Flat' | 'Floor' | 'Block'}` | 'isDisabled'>;

const validate = (text: string) => validateOptionalAddressField(text, ValidationLength.Short);

/** A village house has none of the three. */
export const isUnitValid = ({ flat, floor, block }: Unit) => ![flat, floor, block].some(validate);

export function UnitFields({ flat, floor, block, hasBlock, isDisabled, ...on }: Props & { hasBlock: boolean }) {
  const t = useTranslation();
  const field = (title: string, value: string, onChangeText: (text: string) => void) => (
    <AddressField
      title={title}
      value={value}
      onChangeText={onChangeText}
      error={validate(value)}
      isDisabled={isDisabled}
      autoCapitalize="characters"
    />
  );

  return (
    <>
      <View style={styles.row}>
        <View style={styles.half}>{field(t('common.placeholders.flat'), flat, on.onChangeFlat)}</View>
        <View style={styles.half}>{field(t('common.placeholders.floor'), floor, on.onChangeFloor)}</View>
      </View>
      {hasBlock && field(t('common.placeholders.block'), block, on.onChangeBlock)}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Spacings.SM }, half: { flex: 1 } });
