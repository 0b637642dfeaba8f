import { CameraView, useCameraPermissions } from 'expo-camera';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';
import { useLastShown } from '#/designKit/modal/useLastShown';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SelfiePrompt } from '#/platform/authenticator/standIn/prompts';
import { useShutter } from '#/platform/camera/useShutter';
import '../texts';

const PRACTICE_PICTURE = 'practice picture';
const FRAME_WIDTH = 248;

export function SelfieCapture({ prompt }: { prompt: SelfiePrompt | null }) {
  const shown = useLastShown(prompt !== null, prompt);

  return (
    <AnimatedBottomUpModal
      isUninterrupted
      isVisible={prompt !== null}
      aria-label={shown?.texts.captureTitle}
      onBackButtonPress={prompt?.cancel}
    >
      {shown && <CapturePage prompt={shown} />}
    </AnimatedBottomUpModal>
  );
}

function CapturePage({ prompt: { texts, offersOtherMethod, isChecking, submit, cancel } }: { prompt: SelfiePrompt }) {
  const t = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraView>(null);
  const [permission] = useCameraPermissions({ request: true });
  const [cameraState, setCameraState] = useState<'starting' | 'ready' | 'failed'>('starting');
  const hasCamera = permission?.granted === true && cameraState !== 'failed';
  const isWithoutCamera = permission !== null && !hasCamera;

  const { isTaking, pressShutter } = useShutter(camera, submit, () => setCameraState('failed'));

  const hint = isWithoutCamera ? t('iam.authenticator.capture.noCamera') : texts.captureHint;

  return (
    <View style={[styles.page, { paddingTop: top + Spacings.XXL, paddingBottom: Math.max(bottom, Spacings.M) }]}>
      <Typography type="H2MediumBlack" role="heading" style={styles.centred}>
        {texts.captureTitle}
      </Typography>
      <Typography type="BodyLightGrey700" aria-live="polite" style={[styles.centred, styles.hint]}>
        {isChecking ? t('iam.authenticator.capture.checking') : hint}
      </Typography>

      <View style={styles.stage}>
        <View style={styles.frame}>
          {hasCamera ? (
            <CameraView
              ref={camera}
              facing="front"
              style={StyleSheet.absoluteFill}
              onCameraReady={() => setCameraState('ready')}
              onMountError={() => setCameraState('failed')}
            />
          ) : (
            <Icon name="user" size={128} color={Colors.Primary.brand} />
          )}
        </View>
      </View>

      {isWithoutCamera ? (
        <Button
          label={t('iam.authenticator.capture.practicePicture')}
          isLoading={isChecking}
          onPress={() => submit(PRACTICE_PICTURE)}
        />
      ) : (
        <Button
          label={t('iam.authenticator.capture.take')}
          isLoading={isChecking}
          isDisabled={cameraState !== 'ready' || isTaking}
          onPress={pressShutter}
        />
      )}
      <Button
        type="tertiary"
        label={offersOtherMethod ? texts.otherMethod : texts.cancel}
        isDisabled={isChecking}
        onPress={cancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: Spacings.S, paddingHorizontal: Spacings.L },
  centred: { textAlign: 'center' },
  hint: { minHeight: 48 },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: Spacings.M },
  frame: {
    width: FRAME_WIDTH,
    height: FRAME_WIDTH * 1.3,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: FRAME_WIDTH / 2,
    borderWidth: 3,
    borderColor: Colors.Primary.brand,
    backgroundColor: Colors.Supporting.selection,
  },
});
