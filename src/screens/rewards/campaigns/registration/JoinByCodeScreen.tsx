/*
 * Lets the customer join a campaign by typing its code. Typing cleans the code and clears the last
 * refusal; pressing the button sends it through `useJoinCampaign`, whose two callbacks handle
 * failure and success. A failure with a known reason is told under the field, another one in an
 * alert. Success leads to the registration screen, after the store has been told where to go from
 * there. `SubmissionFrame` wraps the page and is given the way back.
 */
import '#/domain/rewards/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { removeNonAplhaNumericCharacters } from '#/components/strings/removeNonAplhaNumericCharacters';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { getRefusalText } from '#/domain/rewards/campaigns/registration/getRefusalText';
import { useJoinCampaign } from '#/domain/rewards/campaigns/registration/useJoinCampaign';
import { setInvitationOnDoneRouteTo } from './invitationCodeSlice';
import './texts';

const MAX_LENGTH = 20;

export function JoinByCodeScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [code, setCode] = useState('');
  // A text key and not the text itself, translated when the field is drawn.
  const [refusal, setRefusal] = useState<ReturnType<typeof getRefusalText>>();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  /** Nothing leads back to a code that has been used. */
  function showSuccess() {
    // Set before the navigation, so that the success screen finds its next route in the store.
    dispatch(setInvitationOnDoneRouteTo(Routes.CampaignProgressScreen));
    NavigationService.replace(Routes.CampaignRegistrationSuccess);
  }
  // `getRefusalText` decides between the two ways: with a text the field shows it, without one the
  // alert opens. Setting the state in both cases also removes an older refusal.
  const submission = useJoinCampaign((error) => {
    const text = getRefusalText(errorCodeOf(error));
    setRefusal(text);
    if (!text) openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
  }, showSuccess);

  function enter(text: string) {
    // Stored in capitals whatever the keyboard sends: "ab12" is kept as "AB12". `autoCapitalize`
    // below is merely a hint to the keyboard.
    setCode(removeNonAplhaNumericCharacters(text).toUpperCase());
    // The refusal was about the former code, so it goes with the first change.
    setRefusal(undefined);
  }

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <View style={styles.page}>
        <TopNavBar leftComponent={BackButtonProps} centerComponent={t('rewards.joinByCode.title')} />
        <UserInputTemplate
          description={t('rewards.joinByCode.description')}
          primaryBtn={{
            label: t('rewards.joinByCode.join'),
            isDisabled: !code,
            isLoading: submission.isSubmitting,
            // `submit` takes a list, here of the one code. The button is off while the field is
            // empty, and the field is locked during the submission, so the code on screen stays
            // the one that was sent.
            onPress: () => submission.submit([code]),
          }}
        >
          <View style={styles.field}>
            <TextInput
              title={t('rewards.joinByCode.label')}
              value={code}
              onChangeText={enter}
              errorMessage={refusal && t(refusal)}
              maxLength={MAX_LENGTH}
              autoCapitalize="characters"
              autoCorrect={false}
              isDisabled={submission.isSubmitting}
            />
          </View>
        </UserInputTemplate>
      </View>
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  field: { marginHorizontal: Spacings.L },
});
