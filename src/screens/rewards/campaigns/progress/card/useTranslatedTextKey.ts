import { formatMessage } from '#/core/texts/formatMessage';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { STATIC_STRING, type TextKey } from '#/domain/rewards/campaigns/ProgressDataType';

/** A function that gives the shown text of a card's title, subtitle and so on. */
export function useTranslateTextKey() {
  const translate = useDynamicTranslation();
  return ({ type, key, values }: TextKey): string =>
    type === STATIC_STRING ? formatMessage(key, values) : translate(key, { fallback: '' }, values);
}

export const useTranslatedTextKey = (text: TextKey | undefined): string => {
  const translate = useTranslateTextKey();
  return text ? translate(text) : '';
};
