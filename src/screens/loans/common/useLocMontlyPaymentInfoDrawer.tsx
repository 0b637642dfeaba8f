import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Markdown } from '#/designKit/markdown/Markdown';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { useFont } from '#/designKit/typography/useFont';

export function useLocMontlyPaymentInfoDrawer() {
  const t = useTranslation();
  const drawerManager = useIsVisible();
  const body = { ...useFont('Label1LightBlack'), lineHeight: 24 };
  const strong = { ...useFont('Label1BoldBlack'), lineHeight: 24 };

  const drawerComponent = (
    <ScrollViewDrawer
      isVisible={drawerManager.isVisible}
      onDismiss={drawerManager.hide}
      title={t('loanOnCard.montlyPayment')}
    >
      <View style={styles.content}>
        <Markdown mergeStyle={false} style={{ body, strong, paragraph: styles.paragraph }}>
          {t('loanOnCard.instalment.note')}
        </Markdown>
      </View>
    </ScrollViewDrawer>
  );
  return { drawerManager, drawerComponent };
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 25 }, paragraph: { marginBottom: 12 } });
