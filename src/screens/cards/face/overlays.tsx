import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { ContentLoader } from '#/designKit/skeleton/ContentLoader';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Theme } from '#/designKit/theme/Theme';
import { isMetalCard } from '../data/cardLooks';
import { CardPicture } from './DigitalCard';

const { grey200 } = Colors.Supporting;

type BlurProps = { cardType: ProductRef; isBlocked: boolean; children?: ReactNode };

export function BlurCardOverlay({ cardType, isBlocked, children }: BlurProps) {
  return (
    <View style={StyleSheet.absoluteFill}>
      <CardPicture cardType={cardType} blurRadius={20} />
      {(isBlocked || isMetalCard(cardType)) && (
        <View testID="CardTint" style={[StyleSheet.absoluteFill, styles.tint]} />
      )}
      {children ? <CardLayout>{children}</CardLayout> : null}
    </View>
  );
}

export function PreloadingOverlay() {
  return (
    <View testID="PreloadingOverlay" style={StyleSheet.absoluteFill}>
      <ContentLoader width="100%" height="100%" primaryColor={grey200} opacity={0.76}>
        <Rect width="100%" height="100%" rx={Theme.borderRadius.l} />
      </ContentLoader>
    </View>
  );
}

export function ErrorOverlay({ children }: { children: ReactNode }) {
  return (
    <SafeLinearGradient
      colors={[grey200, colorOfOpacity(grey200, 0.74)]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[StyleSheet.absoluteFill, styles.centred]}
    >
      {children}
    </SafeLinearGradient>
  );
}

export function CardLayout({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <View testID={testID} style={[StyleSheet.absoluteFill, styles.centred]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tint: { backgroundColor: colorOfOpacity(Colors.Primary.black, 0.3) },
  centred: { justifyContent: 'center' },
});
