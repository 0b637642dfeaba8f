import { StyleSheet } from 'react-native';
import { Typography } from '#/designKit/text/Typography';

/** For screen readers alone: whoever presses a button beside a field stays there, and would not hear what it now holds. */
export function SpokenValue({ children }: { children: string | undefined }) {
  return (
    <Typography type="Label2LightBlack" aria-live="polite" numberOfLines={1} style={styles.unseen}>
      {children}
    </Typography>
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' } });
