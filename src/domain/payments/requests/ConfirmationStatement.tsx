import './texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function ConfirmationStatement({ paddingTop = Spacings.M }: { paddingTop?: number }) {
  const t = useTranslation();
  return (
    <View style={{ paddingTop }}>
      <Text type="Label3LightGrey700" textAlign="center" mx="M">
        {t('remit.instruction.confirmation.statement')}
      </Text>
    </View>
  );
}
