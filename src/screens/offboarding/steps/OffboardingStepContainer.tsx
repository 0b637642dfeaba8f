import { StyleSheet, View } from 'react-native';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import type { UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

type Props = UserInputTemplateProps & { image?: ImageType };

export function OffboardingStepContainer({ title: _title, subtitle, description, image, children, ...page }: Props) {
  return (
    <UserInputTemplate {...page}>
      <View style={styles.column}>
        {image && <Illustration imageType={image} imageSize="FULL_PAGE" style={styles.illustration} />}
        <View style={styles.texts}>
          {typeof subtitle === 'string' ? (
            <Text type="H3MediumBlack" role="heading" textAlign="center">
              {subtitle}
            </Text>
          ) : (
            subtitle
          )}
          {typeof description === 'string' ? (
            <Text type="Label1LightGrey700" textAlign="center">
              {description}
            </Text>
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
  column: { gap: Spacings.M, paddingTop: Spacings.L, paddingHorizontal: Spacings.L },
  illustration: { alignSelf: 'center' },
  texts: { gap: Spacings.S, marginBottom: Spacings.S },
});
