/*
 * Lays out the full-screen pages that follow a sign-up with a loan: a gradient, an optional
 * backdrop, a bar, scrolling content and a footer with buttons. The theme picks the colours and
 * text types, and also whether the picture stands above the title or below the description. The
 * row components further down are what pages pass in as children.
 */
import type { ReactElement, ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter, type CtaFooterProps } from '#/designKit/userInputTemplate/CtaFooter';

/**
 * The literal types kept by "as const" let Props take its theme names from these keys. Both
 * entries carry the same fields, which is why titleTopMargin is written out even where it is
 * undefined.
 */
const themes = {
  withFooter: {
    gradient: { colors: Gradients.Text.T3PurpleBlue, start: { x: 0, y: 0 }, end: { x: 1, y: 0.5 } },
    bar: 'light',
    titleType: 'H3BoldWhite',
    descriptionType: 'Label1LightWhite',
    titleTopMargin: undefined,
  },
  withoutFooter: {
    gradient: { colors: Gradients.Benefit.Laisee, start: { x: 0, y: 1 }, end: { x: 0, y: 0.6 } },
    bar: 'dark',
    titleType: 'H3BoldBlack',
    descriptionType: 'Label1LightBlack',
    titleTopMargin: 2 * Spacings.XXL,
  },
} as const;

/**
 * The buttons keep the footer's own types and reach it unchanged through the rest props.
 */
type Props = Pick<CtaFooterProps, 'primaryBtn' | 'tertiaryBtn'> & {
  theme: keyof typeof themes;
  /** A picture of the app, or what keeps the room for one that lies behind the page. */
  image: ImageType | ReactElement;
  /**
   * Rendered between the gradient and the bar, so it is painted over the one and under the other.
   * It has to be positioned absolutely by the caller, or it would take up room in the column and
   * push the bar down.
   */
  backdrop?: ReactNode;
  title: string;
  description?: string;
  children: ReactNode;
};

export function LoanOnboardingContentTemplate({
  theme,
  image,
  backdrop,
  title,
  description,
  children,
  ...buttons
}: Props) {
  const { gradient, bar, titleType, descriptionType, titleTopMargin } = themes[theme];
  // A string is looked up with getImage and drawn at 160 by 160, hidden from screen readers. An
  // element is used as it is, which lets a page reserve empty space of a height it works out
  // itself.
  const picture =
    typeof image === 'string' ? (
      <Image aria-hidden source={getImage(image)} resizeMode="contain" style={styles.picture} />
    ) : (
      image
    );
  return (
    <View style={styles.page}>
      <SafeLinearGradient {...gradient} style={StyleSheet.absoluteFill} />
      {backdrop}
      <TopNavBar isTransparent theme={bar} />
      <ScrollView contentContainerStyle={styles.content}>
        {theme === 'withFooter' && picture}
        <View style={{ marginTop: titleTopMargin }}>
          <Text type={titleType} role="heading" textAlign="center">
            {title}
          </Text>
        </View>
        {description ? (
          <Text type={descriptionType} textAlign="center" mb="S">
            {description}
          </Text>
        ) : null}
        {theme === 'withoutFooter' && picture}
        {children}
      </ScrollView>
      <CtaFooter {...buttons} isBlurred={false} footerStyle={[styles.footer, theme === 'withFooter' && styles.panel]} />
    </View>
  );
}

/**
 * The spacing comes from the card's gap, so a row that renders null leaves no hole.
 */
export const InfoLines = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

/**
 * The label takes up the free width and so pushes the value to the right. The icon appears only
 * with a handler, and borrows the label as its accessible name.
 */
export function InfoLine({ label, value, onIconPress }: { label: string; value: string; onIconPress?: () => void }) {
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Text type="Label2LightGrey700">{label}</Text>
      </View>
      <Text type="Label1BoldBlack" hasTabularFigures>
        {value}
      </Text>
      {onIconPress && (
        <IconButton icon="moreInfo" size={Spacings.M} padding={0} aria-label={label} onPress={onIconPress} />
      )}
    </View>
  );
}

/**
 * The checklist style comes second in the array, so its wider gap overrides that of the plain row.
 */
export function ChecklistLine({ label }: { label: string }) {
  return (
    <View style={[styles.row, styles.checklistRow]}>
      <View style={styles.circle}>
        <KivIcon name="tick" size={Spacings.M} color={Colors.Primary.white} />
      </View>
      <Text type="H3MediumWhite">{label}</Text>
    </View>
  );
}

/**
 * The relative position keeps the footer in the page's column, after the scroll view instead of
 * over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
  picture: { width: 160, height: 160, alignSelf: 'center', marginBottom: Spacings.S },
  footer: { position: 'relative' },
  panel: { backgroundColor: Colors.Primary.white },
  card: {
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  label: { flex: 1 },
  checklistRow: { gap: Spacings.M, marginTop: Spacings.M, paddingHorizontal: Spacings.M },
  circle: { padding: Spacings.XS, borderRadius: Spacings.L, borderWidth: 2, borderColor: Colors.Primary.white },
});
