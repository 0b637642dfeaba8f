import { Image, StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { getImage } from '#/designKit/theme/getImage';
import { ImageType } from '#/designKit/theme/ImageType';
import '../texts';

export function AttachmentButton({ openUploadMenu }: { openUploadMenu: () => void }) {
  const t = useTranslation();

  return (
    <PressableOpacity aria-label={t('contactService.chat.attach')} hitSlop={5} onPress={openUploadMenu}>
      <Image aria-hidden source={getImage(ImageType.file)} style={styles.image} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ image: { width: 24, height: 24 } });
