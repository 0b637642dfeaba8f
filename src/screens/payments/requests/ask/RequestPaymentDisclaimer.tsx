import '#/domain/payments/texts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    HAS_SEEN_REQUEST_PAYMENT_DISCLAIMER: true;
  }
}

/** Shows once on a phone. */
export function RequestPaymentDisclaimer() {
  const t = useTranslation();
  const key = AsyncStorageKeys.HAS_SEEN_REQUEST_PAYMENT_DISCLAIMER;
  const { isLoading, value: wasSeen } = useAsyncStorageValue(key);
  const [isClosed, setIsClosed] = useState(false);

  function close() {
    setIsClosed(true);
    void setItem(key, true);
  }

  return (
    <ScrollViewDrawer
      isVisible={!isLoading && !wasSeen && !isClosed}
      title={t('payment.request.disclaimer.title')}
      onDismiss={close}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: close }}
      contentContainerStyle={styles.content}
    >
      <Illustration imageType="noPayee" />
      <Text type="BodyLightBlack" textAlign="center">
        {t('payment.request.disclaimer.description')}
      </Text>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: Spacings.M, paddingHorizontal: Spacings.L } });
