import { openUrlIfPossible } from '#/core/device/urls';
import { useOptionalText } from '#/core/texts/optionalText';

/** Nothing while the content service names no number. */
export function useHotline() {
  const number = useOptionalText()('faqs.hotline.number');
  return number ? { number, dial: () => openUrlIfPossible(`tel:${number.replace(/[^+\d]/g, '')}`) } : undefined;
}
