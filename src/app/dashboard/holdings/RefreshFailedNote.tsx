import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import '#/app/dashboard/home/texts';

/** The last known balances stay on screen, but must not pass for the present ones. */
export function RefreshFailedNote({ onRetry }: { onRetry: () => Promise<unknown> }) {
  const t = useTranslation();
  const [isRetrying, setIsRetrying] = useState(false);

  async function retry() {
    setIsRetrying(true);
    await Promise.allSettled([onRetry()]);
    setIsRetrying(false);
  }

  return (
    <View style={styles.note}>
      <Text type="Label1LightBlack" role="alert">
        {t('dashboard.refreshFailed')}
      </Text>
      <Button label={t('common.tryAgain')} type="tertiary" size="SM" isLoading={isRetrying} onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacings.S,
    paddingVertical: Spacings.XS,
    paddingLeft: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.lightAmber,
  },
});
