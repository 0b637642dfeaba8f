import './texts';
import { StyleSheet, View } from 'react-native';
import type { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Icon } from '#/designKit/icon/Icon';
import { InsightsBoxView } from '#/designKit/insightsBox/InsightsBoxView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCurrencyCode } from '#/domain/accounts/data/currencyTexts';

const BORDER_RADIUS = Spacings.XL;
const ICON_SIZE = 16;

export function RtgsPayeeInsightsBox({ currency }: { currency: PaymentCurrency }) {
  const t = useTranslation();
  const code = useCurrencyCode(currency);

  return (
    <InsightsBoxView
      isVisible
      hasPointer
      isRounded
      type="blue"
      borderRadius={BORDER_RADIUS}
      containerStyle={styles.box}
    >
      <View style={styles.row}>
        <Icon name="dispute" size={ICON_SIZE} />
        <View style={styles.text}>
          <Text type="Label2LightBlack">{t('payment.inputDetail.rtgsPayeeInsightsBox.title', { currency: code })}</Text>
        </View>
      </View>
    </InsightsBoxView>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  text: { flexShrink: 1 },
});
