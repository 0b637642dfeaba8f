import './texts';
import { useState } from 'react';
import { VerificationCall } from '#/auth/videoVerification/videoCallViews';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { TextInput } from '#/designKit/textInput/TextInput';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { VideoActionCode } from '#/domain/service/videoCall/VideoActionCode';
import { DefaultVideoDescriptionView } from './DefaultVideoDescriptionView';

const OPTIONS = Object.values(VideoActionCode).map((code) => ({ key: code, title: code }));

/** For developers: places only the call of a step-up. The bank takes it for an open request's reference. */
export function VideoActionSteppupDemoScreen() {
  const t = useTranslation();
  const call = useIsVisible();
  const [actionCode, setActionCode] = useState<VideoActionCode>(VideoActionCode.PROFILE_UPDATE);
  const [resourceId, setResourceId] = useState('');

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('videoDemo.title')} />
      <UserInputTemplate
        keyboardAwareScrollViewEnabled
        primaryBtn={{ label: t('videoDemo.start'), isDisabled: !resourceId, onPress: call.show }}
      >
        <DefaultVideoDescriptionView />
        <DrawerOptionsInput
          title={t('videoDemo.actionCode')}
          placeholder={t('videoDemo.actionCode')}
          options={OPTIONS}
          selectedOption={{ key: actionCode, title: actionCode }}
          onChange={({ key }) => setActionCode(key)}
        />
        <TextInput
          title={t('videoDemo.resourceId')}
          helperText={t('videoDemo.resourceId.hint')}
          value={resourceId}
          onChangeText={setResourceId}
        />
      </UserInputTemplate>
      <AnimatedBottomUpModal isVisible={call.isVisible} aria-label={t('videoDemo.title')} onBackButtonPress={call.hide}>
        <TopNavBar leftComponent={{ icon: 'close', onPress: call.hide }} />
        <VerificationCall subject={{ actionCode, resourceId }} onLeave={call.hide} />
      </AnimatedBottomUpModal>
    </>
  );
}
