/*
 * Draws the top card of a product page: headings with an optional picture, a subtitle and optional
 * bullet points on a gradient, with the typhoon notice beneath. The bullet points are passed on to
 * IconBulletPointSection, whose own bottom padding the styles here have to offset.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TyphoonAlertNotice } from '../notices/InsuranceServiceNotice';
import { IconBulletPointSection } from './IconBulletPointSection';

/**
 * Titles serve as React keys, so they must differ within one product.
 */
type BulletPointSection = { title: string; iconName: KivIconName };

type Props = {
  preTitle: string;
  title: string;
  subtitle: string;
  bulletPointSections?: readonly BulletPointSection[];
  image?: ImageType;
};

const IMAGE_SIZE = 72;

/** The head of a product page. */
export function ProductDetailsInformation({ preTitle, title, subtitle, bulletPointSections = [], image }: Props) {
  // The picture is hidden from screen readers because the title beside it already names the
  // product. Without bullet points their container is left out altogether, as an empty one would
  // still add a gap and a margin to the card. The text style follows the spread, so a section
  // cannot override it. The notice lies outside the gradient and is not clipped by its corners.
  return (
    <View>
      <GradientView colors={Gradients.Insurance.Background} style={styles.card}>
        <View style={styles.feature}>
          <View style={styles.words}>
            <Text type="Label1MediumBlue">{preTitle}</Text>
            <Text type="H2BoldBlack" role="heading">
              {title}
            </Text>
          </View>
          {image && <Image aria-hidden source={getImage(image)} style={styles.image} />}
        </View>
        <Text type="BodyLightGrey700">{subtitle}</Text>
        {bulletPointSections.length > 0 && (
          <View style={styles.bullets}>
            {bulletPointSections.map((section) => (
              <IconBulletPointSection key={section.title} {...section} textType="Label1MediumBlack" />
            ))}
          </View>
        )}
      </GradientView>
      <TyphoonAlertNotice />
    </View>
  );
}

/**
 * Each bullet point ends with SM of padding, the last one too. The negative bottom margin takes
 * that back, so the card's lower edge keeps the same padding as its other sides. If the padding in
 * IconBulletPointSection changes, this margin must change with it.
 */
const styles = StyleSheet.create({
  card: { gap: Spacings.S, padding: Spacings.L, borderRadius: Theme.borderRadius.xxl, overflow: 'hidden' },
  feature: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  words: { flex: 1, gap: Spacings.XS },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  bullets: { marginTop: Spacings.S, marginBottom: -Spacings.SM },
});
