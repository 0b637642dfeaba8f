/*
 * Explains trading signals in a page of fixed, translated text, with nothing to load and no state.
 * Two topics share one layout, the note on accuracy gets a tinted box, and a line of advice closes
 * the page.
 */
import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

export function StockTradingSignalInfoScreen() {
  const t = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // The bottom padding adds the device's inset to the XL spacing, so the last line can scroll
  // clear of the screen's lower edge; an inset of 34 gives 34 + XL. It overrides the general
  // padding for that side only. The topics are declared as const so that the translation keys
  // built from them stay exact literals; a new topic needs both a title and a description text.
  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('investments.tradingSignal.info.title')} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + Spacings.XL }]}>
        {(['what', 'horizon'] as const).map((topic) => (
          <View key={topic} style={styles.topic}>
            <Text type="H4MediumBlack" role="heading">
              {t(`investments.tradingSignal.info.${topic}.title`)}
            </Text>
            <Text type="BodyLightGrey700">{t(`investments.tradingSignal.info.${topic}.description`)}</Text>
          </View>
        ))}
        <View style={styles.accuracy}>
          <Text type="H4MediumBlack" role="heading">
            {t('investments.tradingSignal.info.accuracy.title')}
          </Text>
          <Text type="Label1LightGrey700">{t('investments.tradingSignal.info.accuracy.description')}</Text>
        </View>
        <Text type="Label2LightGrey700">{t('investments.tradingSignal.info.advice')}</Text>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { gap: Spacings.L, padding: Spacings.L },
  topic: { gap: Spacings.S },
  accuracy: { gap: Spacings.S, padding: Spacings.M, borderRadius: 8, backgroundColor: Colors.Supporting.grey100 },
});
