/*
 * Shows a PDF file with a page bar, and buttons for zooming where the platform needs them. PdfView
 * reports pages and zoom changes, and this component keeps both: the position feeds the bar and
 * the caller, the zoom goes back into PdfView. Until the first position arrives, a loading wheel
 * lies over the view.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { NEEDS_ZOOM_BUTTONS, PdfView } from '#/platform/pdf/PdfView';
import { MAX_ZOOM, MIN_ZOOM, type PdfPosition } from '#/platform/pdf/types';
import './texts';

/**
 * A factor, not an amount: zoom 2 becomes 3, and zooming out from 3 gives 2 again, as far as the
 * limits allow.
 */
const ZOOM_STEP = 1.5;

type Props = { uri: string; onError: (error: unknown) => void; onPageChange?: (position: PdfPosition) => void };

/** The pages of a PDF file, with a bar that says which one is in view. */
export function PdfDocument({ uri, onError, onPageChange }: Props) {
  const t = useTranslation();
  // Undefined means that no page has been reported yet; this alone decides between wheel and bar.
  const [position, setPosition] = useState<PdfPosition>();
  const [zoom, setZoom] = useState(MIN_ZOOM);
  // Buttons and the view's own zoom changes both pass through here, so the stored zoom stays
  // between MIN_ZOOM and MAX_ZOOM.
  const changeZoom = (wanted: number) => setZoom(Math.min(MAX_ZOOM, Math.max(MIN_ZOOM, wanted)));

  function followPage(reached: PdfPosition) {
    setPosition(reached);
    onPageChange?.(reached);
  }

  // Gives false where no buttons are needed, which React draws as nothing.
  const zoomButton = (icon: 'add' | 'minus', label: string, factor: number) =>
    NEEDS_ZOOM_BUTTONS && (
      <IconButton
        icon={icon}
        aria-label={label}
        size={Spacings.ML}
        padding={Spacings.SM}
        color={Colors.Primary.white}
        backgroundColor={Colors.Primary.black}
        onPress={() => changeZoom(zoom * factor)}
      />
    );

  // PdfView is mounted from the start, under the wheel, because the first position can come only
  // from it. Errors go straight to the caller, which has to replace this component: without a
  // position the wheel would keep turning.
  return (
    <View style={styles.root}>
      <PdfView uri={uri} zoom={zoom} onZoomChange={changeZoom} onPageChange={followPage} onError={onError} />
      {position && (
        <View style={styles.bar}>
          {zoomButton('minus', t('components.pdf.zoomOut'), 1 / ZOOM_STEP)}
          <Text type="Label1MediumWhite" hasTabularFigures mx={NEEDS_ZOOM_BUTTONS ? 'XS' : 'M'}>
            {t('components.pdf.page', position)}
          </Text>
          {zoomButton('add', t('components.pdf.zoomIn'), ZOOM_STEP)}
        </View>
      )}
      {!position && (
        <View style={styles.waiting}>
          <LoadingWheel />
        </View>
      )}
    </View>
  );
}

/**
 * The bar and the wheel's cover are positioned absolutely, so neither takes room from the pages
 * when it comes or goes.
 */
const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.Supporting.grey200 },
  bar: {
    position: 'absolute',
    bottom: Theme.bottomSpace,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    height: MIN_TOUCH_TARGET,
    borderRadius: MIN_TOUCH_TARGET / 2,
    backgroundColor: Colors.Primary.black,
  },
  waiting: { position: 'absolute', inset: 0, justifyContent: 'center', backgroundColor: Colors.Supporting.background },
});
