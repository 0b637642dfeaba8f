/*
 * Shows a small picture of the sent cover beside a button that copies the greeting together with a
 * fixed note. The text to copy is put together on each render, so the button always has the
 * current greeting and language.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CoverPicture } from '../CoverPicture';

/** Under a laisee that was sent: a line to paste into a chat with whoever got it. */
export function ConfirmationLaiseePromotion({ coverId, message }: { coverId: string; message: string }) {
  const t = useTranslation();
  // Scales width and height alike to keep the cover's proportions: a large screen gives 58.3 by
  // 96.8, a small one 47.7 by 79.2.
  const scale = useDimensions().selectOnScreenHeightSize({ LARGE: 1.1, MEDIUM: 1, SMALL: 0.9 });
  // Greeting and note go on separate lines. With an empty greeting the text would begin with a
  // line break; trim removes it, so that the note stands alone.
  const copy = useCopyToClipboard(`${message}\n${t('payment.sendLaisee.note')}`.trim());

  return (
    <View style={styles.block}>
      <CoverPicture imageKey={coverId} style={{ width: 53 * scale, height: 88 * scale, borderRadius: Spacings.S }} />
      <Button type="secondary" size="SM" label={t('payment.sendLaisee.copyNote')} onPress={copy} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.M,
    marginTop: Spacings.M,
  },
});
