import { StyleSheet, View } from 'react-native';
import { Illustration } from '#/designKit/emptyState/Illustration';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { OffboardingDescription, OffboardingSubtitle } from '#/designKit/userInputTemplate/templateTexts';
import type { UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

type Props = UserInputTemplateProps & { image?: ImageType; isFinal?: boolean };

const FINAL_IMAGE_SIDES = { LARGE: 190, MEDIUM: 170, SMALL: 150 };

export function OffboardingStepContainer({
  title: _title,
  subtitle,
  description,
  image,
  isFinal,
  children,
  ...page
}: Props) {
  const { getResponsiveValue, selectOnScreenHeightSize } = useDimensions();
  const side = selectOnScreenHeightSize(FINAL_IMAGE_SIDES);
  const offboardingIllustrationStyle = isFinal
    ? { width: side, height: side }
    : { marginTop: getResponsiveValue(64, 'height') };

  return (
    <UserInputTemplate {...page}>
      <View style={[styles.column, !image && styles.withoutImage]}>
        {image && (
          <Illustration
            imageType={image}
            imageSize="FULL_PAGE"
            style={[styles.illustration, offboardingIllustrationStyle]}
          />
        )}
        <View style={styles.texts}>
          {typeof subtitle === 'string' ? <OffboardingSubtitle>{subtitle}</OffboardingSubtitle> : subtitle}
          {typeof description === 'string' ? (
            <OffboardingDescription>{description}</OffboardingDescription>
          ) : (
            description
          )}
        </View>
        {children}
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacings.M, paddingHorizontal: Spacings.L },
  withoutImage: { paddingTop: Spacings.L },
  illustration: { alignSelf: 'center' },
  texts: { marginBottom: Spacings.S },
});
