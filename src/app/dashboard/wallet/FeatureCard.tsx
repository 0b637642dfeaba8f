import { type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { CardOpenContext } from '../featureCards/CardOpenContext';
import { createDynamicStyles, TAP_ACTIVE_OPACITY } from './cardGeometry';

export type FeatureCardBaseProps = {
  /** For screen readers. */
  name: string;
  background: ReactNode;
  /** In the top 40 points: all that shows of a card under another. */
  tagline: ReactNode;
  /** Below the tagline. */
  detail: ReactNode;
  /** In My Wallet, if it says more there. */
  expandedDetail?: ReactNode;
  /** The card shows a button of its own, such as one to try again. */
  hasControls?: boolean;
  onPress: () => void;
};

type Props = Omit<FeatureCardBaseProps, 'expandedDetail'> & {
  /** Shows the detail. */
  isOpen: boolean;
  isDisabled?: boolean;
  /** What the next card leaves of it. A focus beyond that would scroll the stack. */
  shownHeight: number;
};

const useStyles = createDynamicStyleSheet(({ width }) => createDynamicStyles(width));

export function FeatureCard({ name, background, tagline, detail, hasControls, onPress, ...shown }: Props) {
  const { isOpen, isDisabled, shownHeight } = shown;
  const styles = useStyles();
  const [isPressed, setIsPressed] = useState(false);
  const touches = hasControls ? 'box-none' : 'none';

  return (
    // A card has a ground of its own, whatever page it lies on.
    <GroundContext value="light">
      <View style={[styles.frame, isPressed && { opacity: TAP_ACTIVE_OPACITY }]}>
        <View style={styles.inner}>{background}</View>
        {!isDisabled && (
          // Beneath the texts, so that a button among them is no button within a button.
          <Pressable
            role="button"
            aria-label={name}
            onPress={onPress}
            onPressIn={() => setIsPressed(true)}
            onPressOut={() => setIsPressed(false)}
            style={[styles.inner, { height: shownHeight }]}
          />
        )}
        <View pointerEvents={touches} style={styles.tagline}>
          <CardOpenContext value={isOpen}>{tagline}</CardOpenContext>
        </View>
        {isOpen && (
          <View pointerEvents={touches} style={styles.detail}>
            {detail}
          </View>
        )}
      </View>
    </GroundContext>
  );
}
