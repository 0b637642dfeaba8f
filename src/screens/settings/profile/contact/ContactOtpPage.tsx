import './texts';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { ResendVerificationCode } from '#/auth/factorPages/ResendVerificationCode';
import { useCodeEntry } from '#/auth/factorPages/useCodeEntry';
import { useErrorCodeTranslation } from '#/core/errors/useErrorCodeTranslation';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CodeInput } from '#/designKit/numericInput/CodeInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { type StagingProfile, setIsConfirmModalVisible } from '#/domain/customer/customerSlice';
import { formatContact, type SentCode } from '#/domain/customer/profile/Contact';
import { ConfirmUsCitizenPopupAlert } from '../staging/ConfirmUsCitizenPopupAlert';
import { commitCurrentStagingProfile } from '../staging/commitActions';
import { EditSettingsContainer } from '../staging/EditSettingsContainer';
import { SettingsConfirmModal } from '../staging/SettingsConfirmModal';
import { SettingsSuccessModal } from '../staging/SettingsSuccessModal';
import {
  useClearCustomerErrorMessage,
  useOnPressDoneSuccessModal,
  useSettingsBackHandler,
} from '../staging/stagedEditHooks';
import { CODE_ERRORS, sendContactOtp, verifyContactOtp } from './contactActions';

type Props = {
  texts: 'settings.editPhoneNumber' | 'settings.editEmail';
  sentCode: SentCode;
  codeLength: number;
  getStagedValue: (profile: StagingProfile) => string | undefined;
  /** The bank has accepted the change. */
  onCommitted: () => void;
};

/** Takes the code that proves a phone number or an e-mail address, then has the change confirmed. */
export function ContactOtpPage({ texts, sentCode, codeLength, getStagedValue, onCommitted }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentStagingProfile, isLoadingApi, isSuccessModalVisible } = useTypedSelector((state) => state.customer);
  const onDone = useOnPressDoneSuccessModal();
  const setIsConfirming = (isConfirming: boolean) => dispatch(setIsConfirmModalVisible(isConfirming));

  useClearCustomerErrorMessage();
  useSettingsBackHandler({ onCloseConfirmModal: () => setIsConfirming(false), onPressDoneSuccessModal: onDone });

  const reportCommit = useEffectEvent(onCommitted);
  useEffect(() => {
    if (isSuccessModalVisible) reportCommit();
  }, [isSuccessModalVisible]);

  // A code counts once. After it, the page leads back to the confirmation instead of asking again.
  const isVerified = currentStagingProfile !== null;
  const contact = formatContact(sentCode.contact).replaceAll(' ', '\u00A0');

  return (
    <>
      <EditSettingsContainer
        title={t(`${texts}.name`)}
        pageTitle={t(isVerified ? 'settings.contact.verified.title' : 'settings.contact.otp.title')}
        pageDescription={t(isVerified ? 'settings.contact.verified.description' : 'settings.contact.otp.description', {
          contact,
        })}
        primaryBtn={isVerified ? { label: t('common.cta.continue'), onPress: () => setIsConfirming(true) } : undefined}
        onLeftIconPress={() => !isLoadingApi && NavigationService.goBack()}
        keyboardShouldPersistTaps="handled"
      >
        {!isVerified && <CodeEntry sentCode={sentCode} codeLength={codeLength} />}
      </EditSettingsContainer>
      <SettingsConfirmModal
        title={t(`${texts}.confirm.title`)}
        notice={t(`${texts}.confirm.${currentStagingProfile?.isContactOfOther ? 'taken' : 'notice'}`)}
        getValue={getStagedValue}
        onConfirm={() => dispatch(commitCurrentStagingProfile())}
      />
      <ConfirmUsCitizenPopupAlert />
      <SettingsSuccessModal
        isVisible={isSuccessModalVisible}
        title={t(`${texts}.success.title`)}
        description={t('settings.contact.success.description', { contact })}
        onPressMainBtn={onDone}
        onCloseModal={onDone}
      />
    </>
  );
}

function CodeEntry({ sentCode, codeLength }: Pick<Props, 'sentCode' | 'codeLength'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const translateErrorCode = useErrorCodeTranslation();
  const errorCode = useTypedSelector((state) => state.customer.errorCode);
  const entry = useCodeEntry((code) => dispatch(verifyContactOtp(code)));
  const [latest, setLatest] = useState(sentCode);
  const field = useRef<TextInputInstance>(null);

  async function resend() {
    const { wait } = await dispatch(sendContactOtp(latest.contact));
    setLatest({ ...latest, sentAt: Date.now(), wait });
  }

  return (
    <View style={styles.entry}>
      <CodeInput
        {...entry}
        ref={field}
        isLabelHidden
        label={t('settings.contact.otp.label')}
        length={codeLength}
        errorMessage={entry.value ? undefined : (translateErrorCode(errorCode, CODE_ERRORS) ?? undefined)}
      />
      <ResendVerificationCode codeField={field} sentAt={new Date(latest.sentAt)} wait={latest.wait} onResend={resend} />
    </View>
  );
}

const styles = StyleSheet.create({ entry: { alignItems: 'center', gap: Spacings.S, marginTop: Spacings.M } });
