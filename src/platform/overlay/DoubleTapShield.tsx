import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP_INTERVAL = 350;

type Props = {
  duration?: number;
  /** Mounted for as long as the shield is up. */
  children?: ReactNode;
};

/**
 * Lies over what has just come in. A new button often stands where the last one did, so without it the second half
 * of a double tap on "Review" would press "Confirm" before anybody has read what it confirms.
 */
export function DoubleTapShield({ duration = DOUBLE_TAP_INTERVAL, children }: Props) {
  const [isUp, setIsUp] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), duration);
    return () => {
      clearTimeout(timer);
      // What was only hidden comes in once more.
      setIsUp(true);
    };
  }, [duration]);

  return isUp ? (
    <View style={styles.shield} collapsable={false}>
      {children}
    </View>
  ) : null;
}

const styles = StyleSheet.create({ shield: { position: 'absolute', inset: 0, zIndex: 200 } });
