import './texts';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { buyCurrency: string; sellCurrency: string; containerStyle?: StyleProp<ViewStyle> };

export function ExchangeDisclaimer({ buyCurrency, sellCurrency, containerStyle }: Props) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const hasRenminbi = [buyCurrency, sellCurrency].includes(CurrencyCode.CNY);

  return (
    <View style={[styles.line, containerStyle]}>
      <View style={styles.text}>
        <Text type="Label2LightGrey700" textAlign="center">
          {t('accounts.inputScreen.exchangeRisk.short')}
        </Text>
      </View>
      <InfoButton
        about={t('accounts.inputScreen.exchangeRisk.title')}
        paddingLeft={Spacings.XS}
        onPress={drawer.show}
      />
      <MoreInfoDrawer
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        title={t('accounts.inputScreen.exchangeRisk.title')}
        infoText={t(
          hasRenminbi ? 'accounts.inputScreen.exchangeRisk.CNY.long' : 'accounts.inputScreen.exchangeRisk.long',
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
});
