import { useState } from 'react';
import { Text, type TextProps } from 'react-native';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import { wordsOf } from './wordsOf';

function AnnouncedText(props: TextProps) {
  const words = wordsOf(props.children);
  const [silentWords, setSilentWords] = useState(props.role === 'alert' ? undefined : words);
  if (silentWords !== undefined && words !== silentWords) setSilentWords(undefined);
  useAnnouncement(words === silentWords ? undefined : words);
  return <Text {...props} />;
}

/** A phone's text announces nothing by itself. As in a browser, an alert speaks as it appears, a live text as it changes. */
export function PlatformText(props: TextProps) {
  const liveness = props['aria-live'] ?? 'off';
  return props.role === 'alert' || liveness !== 'off' ? <AnnouncedText {...props} /> : <Text {...props} />;
}
