import { StyleSheet } from 'react-native';
import { Typography } from '#/designKit/text/Typography';

/**
 * For screen readers alone. Whoever presses a button beside a field stays there, and would not hear what it now holds. Nor
 * is a text heard that comes and goes, or makes room for a placeholder, as a live text says only what changes in it.
 */
export function SpokenValue({ children }: { children: string | undefined }) {
  return (
    <Typography type="Label2LightBlack" aria-live="polite" numberOfLines={1} style={styles.unseen}>
      {children}
    </Typography>
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' } });
