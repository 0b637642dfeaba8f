/*
 * Holds the three drawers of the consent flow: an explanation, a question and a confirmation of
 * success. They keep no state of their own. Visibility comes in as a prop and presses go out
 * through callbacks, so a drawer closes only when its owner changes the prop.
 */
import './texts';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { Text } from '#/designKit/text/Text';

/**
 * The part common to all three; each adds its own callback for the main button.
 */
type DrawerProps = { isVisible: boolean; onDismiss: () => void };

/**
 * The title reuses the label of the button that opens this drawer, so a change to that text shows
 * in both places. Continue doesn't call onDismiss: the owner has to move on to the next drawer
 * itself.
 */
export function PhoneCallsConsentInfoDrawer({
  isVisible,
  onContinuePress,
  onDismiss,
}: DrawerProps & { onContinuePress: () => void }) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      onDismiss={onDismiss}
      title={t('loanOnCard.loanHub.phoneCallsConsentReminder.button')}
      primaryBtn={{ label: t('common.cta.continue'), onPress: onContinuePress }}
    >
      <Text type="BodyLightBlack" mx="L">
        {t('loanOnCard.loanHub.phoneCallsConsentReminder.infoDrawer.description')}
      </Text>
    </ScrollViewDrawer>
  );
}

/**
 * Must stay visible while isLoading is true, or the loading state would never be seen. The two
 * rows spell out what is about to change, namely the setting and the channels, and should match
 * what the owner sends on confirmation.
 */
export function PhoneCallsConsentConfirmationDrawer({
  isVisible,
  isLoading,
  onConfirmPress,
  onDismiss,
}: DrawerProps & { isLoading: boolean; onConfirmPress: () => void }) {
  const t = useTranslation();
  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={isVisible}
      isLoading={isLoading}
      onClose={onDismiss}
      menuTitle={t('loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.title')}
      menuDescription={t('loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.description')}
      keyValues={[
        {
          keyTitle: t('loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.marketingSettings'),
          value: t('loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.marketing'),
        },
        {
          keyTitle: t('loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.mobileNumberChannels'),
          value: t('loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.phoneCallsAndSMS'),
          multipleLines: true,
        },
      ]}
      primaryButton={{
        label: t('loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.confirmButton.label'),
        onPress: onConfirmPress,
      }}
    />
  );
}

/**
 * Done and closing are separate callbacks, though an owner may pass the same function for both.
 */
export function PhoneCallsConsentChangeSuccessDrawer({
  isVisible,
  onDonePress,
  onDismiss,
}: DrawerProps & { onDonePress: () => void }) {
  const t = useTranslation();
  return (
    <SuccessMenuModal
      isVisible={isVisible}
      onClose={onDismiss}
      icon="tick"
      menuTitle={t('loanOnCard.loanHub.phoneCallsConsentReminder.changeSuccessDrawer.content.title')}
      menuDescription={t('loanOnCard.loanHub.phoneCallsConsentReminder.changeSuccessDrawer.content.description')}
      primaryButton={{ label: t('common.cta.done'), onPress: onDonePress }}
    />
  );
}
