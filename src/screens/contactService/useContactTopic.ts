/*
 * Returns a function that turns a topic key into a topic with its translated text.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { getTopicText } from './chat/state/getTopicText';
import type { ContactTopic } from './chat/state/topics';

export function useContactTopic(): (key: string) => ContactTopic {
  const t = useTranslation();
  return (key) => ({ key, infoText: getTopicText(t, key) });
}
