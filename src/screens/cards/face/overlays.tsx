import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { ContentLoader } from '#/designKit/skeleton/ContentLoader';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Theme } from '#/designKit/theme/Theme';
import { isMetalCard } from '#/domain/cards/data/cardLooks';
import { CardPicture } from '#/domain/cards/face/DigitalCard';

const { grey200 } = Colors.Supporting;

type BlurProps = { cardType: ProductRef; isBlocked: boolean; children?: ReactNode };

/** Reaches one point over the card's edges, so that no line of the picture shows beside it. */
const overlayFrame = {
  position: 'absolute',
  top: -1,
  left: -1,
  right: -1,
  bottom: 0,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: Theme.borderRadius.l,
  overflow: 'hidden',
} as const;

export function BlurCardOverlay({ cardType, isBlocked, children }: BlurProps) {
  return (
    <View style={blurOverlayStyles.layer}>
      <CardPicture cardType={cardType} blurRadius={20} />
      {(isBlocked || isMetalCard(cardType)) && (
        <View testID="CardTint" style={[StyleSheet.absoluteFill, blurOverlayStyles.darkening]} />
      )}
      {children ? <CardLayout>{children}</CardLayout> : null}
    </View>
  );
}

export function PreloadingOverlay() {
  return (
    <View testID="PreloadingOverlay" style={preloadingOverlay}>
      <ContentLoader width="100%" height="100%" primaryColor={grey200} opacity={0.76}>
        <Rect width="100%" height="100%" rx={Theme.borderRadius.l} />
      </ContentLoader>
    </View>
  );
}

export const ErrorLinearGradient = () => (
  <SafeLinearGradient
    colors={[grey200, colorOfOpacity(grey200, 0.74)]}
    start={{ x: 0, y: 0.5 }}
    end={{ x: 1, y: 0.5 }}
    style={errorOverlayStyles.gradient}
  />
);

export const ErrorOverlay = ({ children }: { children: ReactNode }) => (
  <View style={errorOverlayStyles.layer}>
    <ErrorLinearGradient />
    {children}
  </View>
);

export function CardLayout({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <View testID={testID} style={[StyleSheet.absoluteFill, styles.centred]}>
      {children}
    </View>
  );
}

const fill = { ...StyleSheet.absoluteFill, borderRadius: Theme.borderRadius.l } as const;

const errorOverlayStyles = StyleSheet.create({ layer: overlayFrame, gradient: fill });
const blurOverlayStyles = StyleSheet.create({
  layer: { ...fill, overflow: 'hidden' },
  darkening: { backgroundColor: colorOfOpacity(Colors.Primary.black, 0.3) },
});
const { preloadingOverlay } = StyleSheet.create({ preloadingOverlay: overlayFrame });

const styles = StyleSheet.create({ centred: { justifyContent: 'center' } });
