import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/** Says why the customer cannot chat right now. */
export function ChatNotice({ text, onRetry }: { text: string; onRetry?: () => void }) {
  const t = useTranslation();

  return (
    <View style={styles.box}>
      <View style={styles.text}>
        <Text type="Label1LightBlack" role="alert">
          {text}
        </Text>
      </View>
      {onRetry && <Button label={t('common.tryAgain')} size="SM" onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.lightAmber,
  },
  text: { flex: 1 },
});
