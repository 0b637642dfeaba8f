import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onUserActivity } from '#/platform/userActivity/userActivity';

const DOUBLE_TAP_INTERVAL = 350;

let lastTouchedAt = 0;
onUserActivity(() => {
  lastTouchedAt = Date.now();
});

function getRestOfDoubleTap(): number {
  const rest = lastTouchedAt + DOUBLE_TAP_INTERVAL - Date.now();
  // The phone's clock may have been set back since the touch.
  return Math.max(0, Math.min(rest, DOUBLE_TAP_INTERVAL));
}

type Props = {
  /** How long it stays in any case. Else it goes as soon as the last tap can no longer be half of a double one. */
  duration?: number;
};

/**
 * Lies over what has just come in. A new button often stands where the last one did, so without it the second half
 * of a double tap on "Review" would press "Confirm" before anybody has read what it confirms.
 */
export function DoubleTapShield({ duration }: Props) {
  const [isUp, setIsUp] = useState(() => (duration ?? getRestOfDoubleTap()) > 0);

  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), duration ?? getRestOfDoubleTap());
    return () => clearTimeout(timer);
  }, [duration]);

  return isUp ? <View style={styles.shield} collapsable={false} /> : null;
}

const styles = StyleSheet.create({ shield: { position: 'absolute', inset: 0, zIndex: 200 } });
