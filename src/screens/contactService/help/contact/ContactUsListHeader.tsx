/*
 * Renders a centred illustration with a heading and a description below it. Each part has a
 * default, so the contact list can use it without props while other places replace single texts,
 * fonts or the image. The container styles apply to the wrappers around the two texts, not to the
 * texts themselves.
 */
import '../helpCentreTexts';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { FontType } from '#/designKit/typography/FontType';

type Props = {
  /**
   * Only a missing title or description falls back to the translated default. An empty string
   * counts as given and is shown as it is.
   */
  title?: string;
  description?: string;
  fontTitle?: FontType;
  fontDescription?: FontType;
  imageType?: ImageType;
  titleContainerStyle?: StyleProp<ViewStyle>;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * Both container styles have no default, so without them the wrappers add no styling of their own.
 */
export function ContactUsListHeader({
  title,
  description,
  fontTitle = 'H3MediumBlack',
  fontDescription = 'BodyLightGrey700',
  imageType = 'onboardingScheduleACall',
  titleContainerStyle,
  descriptionContainerStyle,
}: Props) {
  const t = useTranslation();
  // The same value sets width and height, so the illustration box stays square at whatever size
  // the helper returns.
  const side = useDimensions().getResponsiveValue(198);

  return (
    <View style={styles.header}>
      <Illustration imageType={imageType} style={{ width: side, height: side }} />
      <View style={titleContainerStyle}>
        <Text type={fontTitle} role="heading" textAlign="center" mt="XS">
          {title ?? t('contactService.contactus.list.header')}
        </Text>
      </View>
      <View style={descriptionContainerStyle}>
        <Text type={fontDescription} textAlign="center" mt="S">
          {description ?? t('contactService.contactus.list.header.description')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', marginTop: Spacings.XL, marginHorizontal: Spacings.L },
});
