/*
 * Shows the answers as a key-value menu and asks the customer to confirm them before they are
 * sent. The parent owns visibility and submission: its isSubmitting drives both the menu's loading
 * state and the button's. Its onClose serves closing, the back button and the end of an attempt.
 */
import { StyleSheet, View } from 'react-native';
import { KeyValueMenuModal, type KeyValueMenuModalProps } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useTranslation } from '#/core/texts/useTranslation';
import type { WayOut } from '#/designKit/blurModal/CustomMenuModal';
import { InsightsBox, type InsightsBoxProps } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = Omit<
  KeyValueMenuModalProps,
  'onClose' | 'primaryButton' | 'footerComponent' | 'isLoading' | keyof WayOut
> & {
  onClose: () => void;
  isSubmitting: boolean;
  onSubmit: () => Promise<unknown>;
  footerDisclaimer?: string;
  footerInsightBox?: InsightsBoxProps;
};

/** Closes after every attempt. Whoever sends the answers says how it went. */
export function ConfirmationModal({
  onClose,
  isSubmitting,
  onSubmit,
  footerDisclaimer,
  footerInsightBox,
  ...menu
}: Props) {
  const t = useTranslation();
  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      {...menu}
      isLoading={isSubmitting}
      onClose={onClose}
      onBackButtonPress={onClose}
      footerComponent={
        <View style={styles.footer}>
          {footerDisclaimer ? <Text type="Label2LightGrey700">{footerDisclaimer}</Text> : null}
          {footerInsightBox && <InsightsBox hasPointer={false} {...footerInsightBox} />}
        </View>
      }
      primaryButton={{
        label: t('common.cta.confirm'),
        isLoading: isSubmitting,
        // The catch has to come before the then: it turns a rejected submission into a resolved
        // one, so onClose runs either way and no rejection is left unhandled.
        onPress: () =>
          void onSubmit()
            .catch(() => undefined)
            .then(onClose),
      }}
    />
  );
}

const styles = StyleSheet.create({ footer: { gap: Spacings.S, marginVertical: Spacings.M } });
