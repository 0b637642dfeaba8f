import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Typography } from '#/designKit/text/Typography';

/** Long enough for a browser to say it. Whoever then reads the page line by line doesn't meet the same words again. */
const STANDS_FOR = 5000;

/**
 * For screen readers alone. Whoever presses a button beside a field stays there, and would not hear what it now holds. Nor
 * is a text heard that comes and goes, or makes room for a placeholder, as a live text says only what changes in it.
 */
export function SpokenValue({ children }: { children: string | undefined }) {
  const [known, setKnown] = useState(children);
  const [words, setWords] = useState<string>();
  if (known !== children) {
    setKnown(children);
    setWords(children);
  }

  useEffect(() => {
    if (!words) return;
    const timer = setTimeout(() => setWords(undefined), STANDS_FOR);
    return () => clearTimeout(timer);
  }, [words]);

  return (
    <Typography type="Label2LightBlack" aria-live="polite" numberOfLines={1} style={styles.unseen}>
      {words}
    </Typography>
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' } });
