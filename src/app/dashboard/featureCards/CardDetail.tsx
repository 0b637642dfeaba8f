/*
 * Lays out the part of a card below its tagline, in its normal, loading and failed forms. The
 * first two sit in `CardDetail`, which leaves room for the tagline by padding, so that nothing
 * jumps when the data replaces the skeleton. The failed form does without that padding, since it
 * lies over the card from edge to edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ErrorOverlay } from '#/screens/cards/face/overlays';
import { DEFAULT_TAGLINE_HEIGHT } from '../wallet/cardGeometry';

/** What a card shows beneath its tagline. */
export const CardDetail = ({ children }: { children: ReactNode }) => <View style={styles.detail}>{children}</View>;

/**
 * The grey bars stand for a headline and a smaller line below it.
 */
export const CardDetailLoading = () => (
  <CardDetail>
    <View style={styles.loading}>
      <RectangleLoadingSkeleton width={160} height={24} borderRadius="circular" />
      <RectangleLoadingSkeleton width={220} height={16} borderRadius="circular" />
    </View>
  </CardDetail>
);

/** Covers the whole card, tagline included, which must not shine through. */
export function CardDetailError({ title, onRetry }: { title: string; onRetry: () => void }) {
  // The cover is absolutely positioned, so it fills its nearest containing view. Inside
  // `CardDetail` it would be held to that view instead of the card.
  const t = useTranslation();
  return (
    <View style={styles.cover}>
      <ErrorOverlay>
        <View style={styles.error}>
          <Text type="H4BoldBlack" textAlign="center" numberOfLines={2}>
            {title}
          </Text>
          <Button type="secondary" size="SM" label={t('common.tryAgain')} onPress={onRetry} />
        </View>
      </ErrorOverlay>
    </View>
  );
}

/**
 * `detail` starts slightly higher than the tagline's full height, by `Spacings.XS`. `cover` needs
 * its opaque background to hide what lies below it.
 */
const styles = StyleSheet.create({
  detail: { paddingTop: DEFAULT_TAGLINE_HEIGHT - Spacings.XS },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Primary.white },
  loading: { gap: Spacings.S, opacity: 0.4 },
  error: { alignItems: 'center', gap: Spacings.S, paddingHorizontal: Spacings.M },
});
