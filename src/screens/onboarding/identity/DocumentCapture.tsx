import './texts';
import '#/auth/authenticator/texts';
import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';
import { useLastShown } from '#/designKit/modal/useLastShown';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useShutter } from '#/platform/camera/useShutter';
import {
  type Capture,
  type CapturePrompt,
  capturePrompt,
  SAMPLES,
} from '#/platform/identityCheck/standIn/capturePrompt';

/**
 * A marker string, not image data. It passes through keep like a real picture, so a prompt that
 * needs a selfie still takes two presses and is answered with this text twice.
 */
const PRACTICE_PICTURE = 'practice picture';
/**
 * Width divided by height: a frame 300 wide becomes about 189 high.
 */
const CARD_RATIO = 1.586;
/**
 * The selfie frame follows from this width: 232 wide, 232 * 1.3 = 301.6 high, with corners of
 * radius 116 that round its top and bottom fully.
 */
const FACE_WIDTH = 232;

/**
 * Shows what the identity check's stand-in asks of the person. A vendor's module brings its own screens, and a
 * production build is bundled without the stand-in.
 */
export const DocumentCapture = () => (capturePrompt ? <StandInCapture /> : null);

/**
 * Needs capturePrompt to be set, so it must be rendered through DocumentCapture, which checks
 * that.
 */
function StandInCapture() {
  const t = useTranslation();
  const prompt = useSyncExternalStore(capturePrompt.subscribe, capturePrompt.getCurrent);
  // The page is drawn from this value and not from the prompt, which is already null when the
  // modal starts to close.
  const shown = useLastShown(prompt !== null, prompt);
  // Does nothing on mount. On unmount it cancels, since a prompt still open would have no screen
  // left to answer it.
  useEffect(() => () => capturePrompt.cancel(), []);

  return (
    <AnimatedBottomUpModal
      isVisible={prompt !== null}
      aria-label={t('onboarding.hkidScan.title')}
      onBackButtonPress={capturePrompt.cancel}
    >
      {shown && <CapturePage prompt={shown} />}
    </AnimatedBottomUpModal>
  );
}

/**
 * Goes through a prompt in one or two pictures. The stage is not stored but derived from whether a
 * document picture is held for the current prompt, and the heading, frame, camera side and sample
 * choice all follow from it.
 */
function CapturePage({ prompt }: { prompt: CapturePrompt }) {
  const t = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraView>(null);
  const [permission] = useCameraPermissions({ request: true });
  const [cameraState, setCameraState] = useState<'starting' | 'ready' | 'failed'>('starting');
  const [sample, setSample] = useState<Capture['sample']>('adult');
  // The picture is stored together with the prompt it was taken for, so it can be told apart from
  // one that belongs to an earlier prompt.
  const [taken, setTaken] = useState<{ prompt: CapturePrompt; picture: string }>();
  // Compared by identity: a new prompt makes an old picture count as absent, and the page is back
  // at the document stage without any reset.
  const documentPicture = taken?.prompt === prompt ? taken.picture : undefined;
  const isSelfie = documentPicture !== undefined;
  // False while the permission is still null, so the icon is shown in place of the camera. The
  // button stays disabled meanwhile, because the camera state is still 'starting'.
  const hasCamera = permission?.granted === true && cameraState !== 'failed';
  // Until the person has answered the system's question, there may still be a camera.
  const isWithoutCamera = permission !== null && !hasCamera;

  // Called once for each picture. With needsSelfie, keep('a') stores 'a' and turns to the face,
  // then keep('b') answers with documentPicture 'a' and selfiePicture 'b'. Without it, keep('a')
  // answers at once.
  function keep(picture: string) {
    if (isSelfie) prompt.answer({ sample, documentPicture, selfiePicture: picture });
    else if (prompt.needsSelfie) turnCamera(picture);
    else prompt.answer({ sample, documentPicture: picture });
  }

  /** The shutter waits for the front camera's first picture, or the press would be lost. */
  function turnCamera(picture: string) {
    setTaken({ prompt, picture });
    // Only 'ready' goes back to 'starting'. The changed key mounts a new CameraView, whose
    // onCameraReady enables the button again. A 'failed' state has to stay, as no camera is
    // mounted then that could ever report ready.
    if (cameraState === 'ready') setCameraState('starting');
  }

  // Once the state is 'failed' the camera is unmounted and nothing here sets it back, so for as
  // long as this page stays mounted the button gives practice pictures.
  const { isTaking, pressShutter } = useShutter(camera, keep, () => setCameraState('failed'));

  return (
    <View style={[styles.page, { paddingTop: top + Spacings.XL, paddingBottom: Math.max(bottom, Spacings.M) }]}>
      <Text type="H2MediumBlack" role="heading" textAlign="center" aria-live="polite">
        {t(`onboarding.capture.${isSelfie ? 'selfie' : prompt.document}`)}
      </Text>
      <Text type="BodyLightGrey700" textAlign="center">
        {t(isWithoutCamera ? 'iam.authenticator.capture.noCamera' : 'onboarding.capture.hint')}
      </Text>
      <View style={styles.stage}>
        <View style={[styles.frame, isSelfie ? styles.face : styles.card]}>
          {hasCamera ? (
            <CameraView
              key={isSelfie ? 'selfie' : 'document'}
              ref={camera}
              facing={isSelfie ? 'front' : 'back'}
              style={StyleSheet.absoluteFill}
              onCameraReady={() => setCameraState('ready')}
              onMountError={() => setCameraState('failed')}
            />
          ) : (
            <Icon name={isSelfie ? 'user' : 'idCard'} size={112} color={Colors.Primary.brand} />
          )}
        </View>
      </View>
      {!isSelfie && <SampleChoice sample={sample} onChange={setSample} />}
      <Button
        label={t(isWithoutCamera ? 'iam.authenticator.capture.practicePicture' : 'onboarding.capture.take')}
        isDisabled={!isWithoutCamera && (cameraState !== 'ready' || isTaking)}
        onPress={isWithoutCamera ? () => keep(PRACTICE_PICTURE) : pressShutter}
      />
      <Button type="tertiary" label={t('common.cta.cancel')} onPress={capturePrompt.cancel} />
    </View>
  );
}

/**
 * A controlled radio group: CapturePage owns the value. It is hidden during the selfie, so the
 * sample chosen at the document stage is the one sent with both pictures.
 */
function SampleChoice({
  sample,
  onChange,
}: {
  sample: Capture['sample'];
  onChange: (sample: Capture['sample']) => void;
}) {
  const t = useTranslation();

  return (
    <>
      <Text type="Label2LightGrey700" textAlign="center">
        {t('onboarding.capture.sample')}
      </Text>
      <View role="radiogroup" aria-label={t('onboarding.capture.sample')} style={styles.samples}>
        {SAMPLES.map((name) => (
          <PressableOpacity
            key={name}
            role="radio"
            aria-checked={name === sample}
            onPress={() => onChange(name)}
            viewStyle={[styles.sample, name === sample && styles.chosen]}
          >
            <Text type={name === sample ? 'Label2MediumBrand' : 'Label2MediumBlack'}>
              {t(`onboarding.capture.sample.${name}`)}
            </Text>
          </PressableOpacity>
        ))}
      </View>
    </>
  );
}

/**
 * Order matters where styles are combined: chosen comes after sample in the array, so its
 * background wins. The frame hides its overflow to clip the camera, which fills it absolutely, to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: Spacings.S, paddingHorizontal: Spacings.L },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 3,
    borderColor: Colors.Primary.brand,
    backgroundColor: Colors.Supporting.selection,
  },
  card: { width: '100%', aspectRatio: CARD_RATIO, borderRadius: Theme.borderRadius.xl },
  face: { width: FACE_WIDTH, height: FACE_WIDTH * 1.3, borderRadius: FACE_WIDTH / 2 },
  samples: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: Spacings.XS,
    marginBottom: Spacings.S,
  },
  sample: {
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  chosen: { backgroundColor: Colors.Supporting.selection },
});
