import './texts';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { InformationDrawer } from '#/components/informationDrawer/InformationDrawer';
import { usePermission } from '#/core/device/usePermission';
import { AppError } from '#/core/errors/AppError';
import { FileSource } from '#/core/files/PickedFile';
import { useFilePicker } from '#/core/files/useFilePicker';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CodeCamera } from '#/platform/camera/CodeCamera';
import { readCodeInPicture } from '#/platform/camera/readCodeInPicture';
import { AllowedPermission } from '#/platform/permissions/types';
import { CodeErrorCodes } from './CodeErrors';
import type { useReadCode } from './useReadCode';

const HEADER_HEIGHT = 150;
const TOP_BAND = 100;
const LARGEST_WINDOW = 260;
const IMPORT_HEIGHT = 48;
/** The camera reports a code many times a second; one counts again only after it has been out of sight. */
const OUT_OF_SIGHT = 3000;

async function readPicture(uri: string): Promise<string> {
  const text = await readCodeInPicture(uri).catch(() => undefined);
  if (!text) throw new AppError(CodeErrorCodes.NotInPicture);
  return text;
}

export function QRScanner({ readCode, isReading, acceptsUnionPay }: Omit<ReturnType<typeof useReadCode>, 'modals'>) {
  const t = useTranslation();
  const isShown = useIsShown();
  const platforms = useIsVisible();
  const picker = useFilePicker();
  const { requestIfNeeded, requestModal } = usePermission(AllowedPermission.Camera);
  const [camera, setCamera] = useState<'asking' | 'on' | 'off'>('asking');
  const [height, setHeight] = useState<number>();
  const lastSeen = useRef({ text: '', at: 0 });

  const turnOn = () =>
    void requestIfNeeded(
      () => setCamera('on'),
      () => setCamera('off'),
    );
  useEffectOnce(turnOn);

  function onSeen(text: string) {
    const isRepeat = text === lastSeen.current.text && Date.now() - lastSeen.current.at < OUT_OF_SIGHT;
    lastSeen.current = { text, at: Date.now() };
    if (!isRepeat) void readCode(() => text);
  }

  async function importPicture() {
    const file = await picker.pick(FileSource.Photos);
    if (file) await readCode(() => readPicture(file.uri));
  }

  // On a short screen the bands give way, so that the window stays large enough to aim with.
  const bottom = HEADER_HEIGHT * (acceptsUnionPay ? 1.4 : 1);
  const scale = Math.min(1, (height ?? Infinity) / (TOP_BAND + LARGEST_WINDOW + bottom + IMPORT_HEIGHT + Spacings.XL));
  const side = LARGEST_WINDOW * scale;

  return (
    <View style={styles.scanner} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {camera === 'on' && isShown && <CodeCamera onCode={onSeen} onFailure={() => setCamera('off')} />}
      <View style={[styles.shade, styles.topBand, { height: TOP_BAND * scale }]}>
        <Text type="Label1MediumWhite" textAlign="center" aria-live="polite">
          {t(camera === 'off' ? 'payment.qrCode.scanner.noCamera' : 'payment.qrCode.scanner.hint')}
        </Text>
      </View>
      <View style={styles.row}>
        <View style={[styles.shade, styles.fill]} />
        <View style={[styles.window, { width: side, height: side }]}>
          {isReading && <LoadingWheel size={Spacings.XXL} />}
          {!isReading && camera === 'off' && (
            <Button
              size="SM"
              type="secondary"
              theme="dark"
              label={t('payment.qrCode.scanner.allowCamera')}
              onPress={turnOn}
            />
          )}
        </View>
        <View style={[styles.shade, styles.fill]} />
      </View>
      <View style={[styles.shade, styles.fill]} />

      <PressableOpacity
        rootStyle={[styles.floating, { bottom: bottom * scale }]}
        viewStyle={styles.import}
        disabled={isReading}
        onPress={importPicture}
      >
        <Icon name="photoGallery" size={Spacings.L} color={Colors.Primary.black} />
        <Text type="Label1MediumBlack">{t('payment.qrCode.scanner.import')}</Text>
      </PressableOpacity>
      {acceptsUnionPay && (
        <View style={[styles.platforms, scale < 0.5 && styles.inOneRow, { bottom: HEADER_HEIGHT * 0.4 * scale }]}>
          <PressableOpacity viewStyle={styles.platformRow} onPress={platforms.show}>
            <Text type="Label2MediumWhite">{t('payment.qrCode.scanner.platforms')}</Text>
            <Icon name="moreInfo" size={Spacings.M} color={Colors.Primary.white} />
          </PressableOpacity>
          <View style={styles.platformRow}>
            <View style={styles.logo}>
              <Image
                source={getImage('fpsLogo')}
                resizeMode="contain"
                accessible
                accessibilityLabel={t('payment.qrCode.scanner.fps')}
                style={styles.logoPicture}
              />
            </View>
            <View style={styles.logo}>
              <Text type="Label3BoldBlack">{t('payment.qrCode.scanner.unionPay')}</Text>
            </View>
          </View>
        </View>
      )}
      <InformationDrawer modal={platforms} title={t('payment.qrCode.scanner.platforms')}>
        <Text type="BodyLightBlack">{t('payment.qrCode.scanner.platforms.description')}</Text>
      </InformationDrawer>
      {requestModal}
      {picker.errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({
  scanner: { flex: 1, overflow: 'hidden', backgroundColor: Colors.Primary.black },
  shade: { backgroundColor: colorOfOpacity(Colors.Primary.black, 0.6) },
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
  topBand: { justifyContent: 'center', paddingHorizontal: Spacings.L },
  window: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderColor: Colors.Supporting.highlight },
  floating: { position: 'absolute', alignSelf: 'center' },
  import: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    height: IMPORT_HEIGHT,
    paddingHorizontal: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  platforms: { position: 'absolute', alignSelf: 'center', maxWidth: '80%', gap: Spacings.S },
  /** Or the button above would cover them. */
  inOneRow: { flexDirection: 'row' },
  platformRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
  },
  logo: {
    minWidth: Spacings.XXL,
    height: Spacings.XXL,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacings.XS,
    borderRadius: Spacings.S,
    backgroundColor: Colors.Primary.white,
  },
  logoPicture: { width: Spacings.XL, height: Spacings.XL },
});
