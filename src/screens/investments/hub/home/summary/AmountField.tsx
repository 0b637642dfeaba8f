import '#/domain/investments/texts';
import { StyleSheet } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { value: number | null | undefined; currency: string; label?: string; onPress: () => void };

export function AmountField({ value, currency, label, onPress }: Props) {
  const t = useTranslation();
  const amount = amountWithCurrency(value, currency) || t('investments.unknown');
  return (
    <PressableOpacity
      aria-label={label && `${label}, ${amount}`}
      onPress={() => onPress()}
      inValue={0.3}
      viewStyle={styles.row}
    >
      <Text type="Label1BoldBlack" hasTabularFigures>
        {amount}
      </Text>
      <Icon name="chevronForward" size={16} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S } });
