/*
 * Turns a laisee into a picture and shares it. The hook returns both the share action and an
 * element that draws the picture out of sight; the ref on that element links the two, so it has to
 * be mounted before the action is called. A failed share ends in an error alert, which is part of
 * the same element.
 */
import '../texts';
import { Image, StyleSheet, View } from 'react-native';
import { type SetSnapshotRef, useNamedSnapshot } from '#/components/hooks/useNamedSnapshot';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { LaiseeCover, type LaiseeLook } from './LaiseeCover';

/**
 * The file name comes from the texts, so a key of 3 gives "Kiv laisee 3" in English. The ref
 * setter and `share` must come from the same call, or `share` would not know the view that was
 * drawn.
 */
function useChangeLaiseeFile() {
  const t = useTranslation();
  const { getFileName, ...snapshot } = useNamedSnapshot((key) => t('payment.sendLaisee.share.imageName', { key }));
  return { ...snapshot, getLaiseeFileName: getFileName };
}

/** What is shared, drawn beside the screen. It tells neither the amount nor a name. */
function ShareLaiseeViewShot({ setRef, ...look }: LaiseeLook & { setRef: SetSnapshotRef }) {
  const t = useTranslation();
  const { getResponsiveValue: scale } = useDimensions();
  // `collapsable={false}` keeps the view in the native tree on Android, where a snapshot needs a
  // real view. The width includes the padding, so adding it twice leaves `scale(284)` for the
  // content.
  return (
    <View aria-hidden style={styles.hidden}>
      <View ref={setRef} collapsable={false} style={[styles.picture, { width: scale(284) + 2 * Spacings.L }]}>
        <Text type="H4BoldBlack" textAlign="center">
          {t('payment.sendLaisee.snapshot.title')}
        </Text>
        <LaiseeCover {...look} />
        <Image
          source={getImage('kivCardBlackBlue')}
          resizeMode="contain"
          style={[styles.logo, { width: scale(70), height: scale(20) }]}
        />
      </View>
    </View>
  );
}

/** Shares a laisee as a picture. The screen renders `sharedLaisee`. */
export function useShareLaisee(look: LaiseeLook | undefined) {
  const { setViewShotRef, share } = useChangeLaiseeFile();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Without a look there is no element at all, hence neither a picture to capture nor a place for
  // the alert.
  return {
    // The rejection is handled here, so a caller can use this directly as a press handler with
    // nothing to await.
    shareLaisee: () => void share().catch(() => openErrorAlert()),
    sharedLaisee: look && (
      <>
        <ShareLaiseeViewShot {...look} setRef={setViewShotRef} />
        {errorAlert}
      </>
    ),
  };
}

/**
 * The picture starts at the right edge of a clipped strip one point high. It is laid out in full
 * but stays out of sight; `display: 'none'` would leave nothing to capture.
 */
const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: '100%', height: 1, overflow: 'hidden' },
  picture: {
    position: 'absolute',
    left: '100%',
    gap: Spacings.M,
    padding: Spacings.L,
    backgroundColor: Colors.Supporting.background,
  },
  logo: { alignSelf: 'flex-end' },
});
