import { useTranslation } from '#/core/texts/useTranslation';
import { getTopicText } from '#/store/chat/getTopicText';
import type { ContactTopic } from '#/store/chat/topics';

export function useContactTopic(): (key: string) => ContactTopic {
  const t = useTranslation();
  return (key) => ({ key, infoText: getTopicText(t, key) });
}
