import './texts';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { openUrlIfPossible } from './urls';

/**
 * The bank's hotline, for texts that ask the customer to get in touch. `button` dials it.
 * Nothing while the content service names no number.
 */
export function useHotline() {
  const t = useTranslation();
  const number = useOptionalText()('faqs.hotline.number');
  if (!number) return undefined;
  const dial = () => openUrlIfPossible(`tel:${number.replace(/[^+\d]/g, '')}`);
  return { number, dial, button: { label: t('common.hotline.call', { number }), onPress: dial } };
}
