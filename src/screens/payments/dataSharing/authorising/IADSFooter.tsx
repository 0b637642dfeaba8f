/*
 * Offers the two answers to a consent request together with a remark that names the client. It
 * holds no state: presses go straight to the caller, and a renewal changes only the label of the
 * confirming button.
 */
import '../texts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';

type Props = {
  clientName: string;
  /**
   * Applies to the confirming button alone, so a customer who has ticked nothing can still
   * decline.
   */
  isDisabled: boolean;
  isRenewal: boolean;
  onAuthorize: () => void;
  /**
   * `ConsentForm` uses this to open the decline dialog; nothing is sent yet.
   */
  onDismiss: () => void;
};

export function IADSFooter({ clientName, isDisabled, isRenewal, onAuthorize, onDismiss }: Props) {
  const t = useTranslation();
  return (
    <CtaFooter
      isBlurred={false}
      footerStyle={styles.footer}
      fallbackBackgroundColor={Colors.Supporting.background}
      primaryBtn={{
        label: t(
          isRenewal ? 'common.iads.authorizeScreen.cta.renew.confirm' : 'common.iads.authorizeScreen.cta.confirm',
        ),
        isDisabled,
        onPress: onAuthorize,
      }}
      secondaryBtn={{ label: t('common.iads.authorizeScreen.cta.cancel'), onPress: onDismiss }}
    >
      <Text type="Label2LightGrey700" textAlign="center">
        {t('common.iads.authorizeScreen.cta.remark', { client: clientName })}
      </Text>
    </CtaFooter>
  );
}

/**
 * A relative position keeps the footer in the layout flow.
 */
const styles = StyleSheet.create({ footer: { position: 'relative' } });
