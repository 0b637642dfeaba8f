/*
 * Shows the attachment of a message, an image as a thumbnail and anything else as a tile with its
 * file name. Pressing either opens an overlay, whose visibility is kept in the view itself. A
 * thumbnail needs an address from useAttachmentUri first and so has loading and failed states; a
 * document hands its media to the overlay as it is.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { MessageImageOverlay } from '../files/ImagePreviewModal';
import { MessagePdfOverlay } from '../files/PdfPreviewModal';
import { useAttachmentUri } from '../files/useAttachmentUri';
import { type ChatMedia, MediaType } from '../state/ChatMessage';
import '../texts';

type Props = { media: ChatMedia };

/**
 * The picture, its wheel and its retry button share this size, so a row keeps its height as they
 * take turns.
 */
const PICTURE_SIZE = 180;

function MessageImageView({ media }: Props) {
  const t = useTranslation();
  // The hook holds the state of the load: Image reports its errors to onError, and a press on the
  // failed tile calls retry.
  const { uri, hasFailed, onError, retry } = useAttachmentUri(media);
  const overlay = useIsVisible();

  // Tested before the missing address, so that a failure without one shows the retry button and
  // not an endless wheel.
  if (hasFailed) {
    return (
      <PressableOpacity onPress={retry} viewStyle={styles.picture}>
        <Icon name="refresh" size={Spacings.L} color={Colors.Supporting.grey700} />
        <Text type="Label2MediumGrey700" textAlign="center" mt="S" mx="M">
          {t('contactService.chat.file.reload')}
        </Text>
      </PressableOpacity>
    );
  }
  // Neither Image nor the overlay is mounted before there is an address to give them.
  if (!uri) {
    return (
      <View style={styles.picture}>
        <LoadingWheel size={Spacings.XL} />
      </View>
    );
  }
  // The image is hidden from screen readers because the button around it carries the label.
  return (
    <>
      <PressableOpacity aria-label={t('contactService.chat.file.openPicture')} onPress={overlay.show}>
        <Image aria-hidden source={{ uri }} onError={onError} style={styles.picture} />
      </PressableOpacity>
      <MessageImageOverlay isVisible={overlay.isVisible} onClose={overlay.hide} imageUri={uri} />
    </>
  );
}

function MessageDocumentView({ media }: Props) {
  const { getResponsiveValue } = useDimensions();
  const overlay = useIsVisible();

  // The visible name is cut after two lines, while the label gives it whole to screen readers.
  return (
    <>
      <PressableOpacity aria-label={media.fileName} onPress={overlay.show} viewStyle={styles.document}>
        <Icon name="file" size={getResponsiveValue(16)} />
        <View style={styles.name}>
          <Text type="Label1LightBlack" numberOfLines={2}>
            {media.fileName}
          </Text>
        </View>
      </PressableOpacity>
      <MessagePdfOverlay isVisible={overlay.isVisible} onClose={overlay.hide} media={media} />
    </>
  );
}

/**
 * Whatever is not an IMAGE goes to the PDF overlay, so a further media type needs a branch of its
 * own here. The two views are separate components because each calls different hooks.
 */
export function MessageMediaView({ media }: Props) {
  return media.mediaType === MediaType.IMAGE ? (
    <MessageImageView media={media} />
  ) : (
    <MessageDocumentView media={media} />
  );
}

const styles = StyleSheet.create({
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    minHeight: MIN_TOUCH_TARGET,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  name: { flexShrink: 1 },
});
