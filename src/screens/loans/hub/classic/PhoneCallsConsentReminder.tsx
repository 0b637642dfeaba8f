/*
 * Invites customers who haven't agreed to marketing calls to do so, and leads them through three
 * drawers. A single stage value decides which drawer is open, so two can't be open at once. It
 * runs from info to asking, sending and done, then back to undefined. A failed update goes back to
 * undefined as well and opens an error alert.
 */
import './texts';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useMarketingPreferencesQuery } from '#/domain/content/marketing/mobileUpdates.generated';
import { updateCustomerMarketingPreferences } from '#/domain/content/marketing/updateCustomerMarketingPreferences';
import {
  PhoneCallsConsentChangeSuccessDrawer,
  PhoneCallsConsentConfirmationDrawer,
  PhoneCallsConsentInfoDrawer,
} from './consentDrawers';

const IMAGE_HEIGHT = 164;

export function PhoneCallsConsentReminder() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Goes to the server on mount instead of answering from the cache, where an older choice might
  // still be held.
  const { data } = useMarketingPreferencesQuery({ fetchPolicy: 'network-only' });
  // Undefined until the answer is there, and also when the customer has no preferences. The
  // callout stays hidden in both cases, since only a known refusal should bring it up.
  const consents = data?.customer.preferences?.marketingConsents;
  const [stage, setStage] = useState<'info' | 'asking' | 'sending' | 'done'>();
  const close = () => setStage(undefined);

  async function confirm() {
    // Lets the update start from the question alone. After the move to sending, a further press
    // finds another stage and does nothing.
    if (stage !== 'asking') return;
    setStage('sending');
    try {
      await dispatch(updateCustomerMarketingPreferences({ marketingConsents: { phoneCalls: true, sms: true } }));
      setStage('done');
    } catch (error) {
      // The drawer goes first, so the alert doesn't compete with it.
      close();
      openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode });
    }
  }

  // Continue moves the stage on to asking, and a dismissal of the info drawer may be reported
  // after that. Its handler therefore looks at the latest stage and clears it only if it is still
  // info. The second drawer covers both asking and sending, so it stays open with its loading
  // state.
  return (
    <>
      {consents && !consents.phoneCalls && (
        <View style={styles.callout}>
          <View style={styles.texts}>
            <Text type="H4BoldBlack" mb="SM">
              {t('loanOnCard.loanHub.phoneCallsConsentReminder.title')}
            </Text>
            <Button
              size="SM"
              label={t('loanOnCard.loanHub.phoneCallsConsentReminder.button')}
              onPress={() => setStage('info')}
            />
          </View>
          <Image aria-hidden source={getImage('phoneCallsConsent')} resizeMode="contain" style={styles.image} />
        </View>
      )}
      <PhoneCallsConsentInfoDrawer
        isVisible={stage === 'info'}
        onContinuePress={() => setStage('asking')}
        onDismiss={() => setStage((now) => (now === 'info' ? undefined : now))}
      />
      <PhoneCallsConsentConfirmationDrawer
        isVisible={stage === 'asking' || stage === 'sending'}
        isLoading={stage === 'sending'}
        onConfirmPress={confirm}
        onDismiss={close}
      />
      <PhoneCallsConsentChangeSuccessDrawer isVisible={stage === 'done'} onDonePress={close} onDismiss={close} />
      {errorAlert}
    </>
  );
}

const styles = StyleSheet.create({
  callout: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    margin: Spacings.L,
    paddingHorizontal: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.selection,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  image: { width: 106, height: IMAGE_HEIGHT },
});
