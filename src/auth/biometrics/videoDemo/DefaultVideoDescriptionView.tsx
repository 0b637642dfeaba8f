import './texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function DefaultVideoDescriptionView() {
  const t = useTranslation();
  const styles = useStyles();

  return (
    <View style={styles.column}>
      <Text type="H2BoldBlack" role="heading" textAlign="center">
        {t('contactService.videoCall.acceptance.header')}
      </Text>
      <Text type="BodyLightGrey700" textAlign="center" mt="S">
        {t('contactService.videoCall.acceptance.message')}
      </Text>
      <Illustration imageType="videoCall" imageSize="FULL_PAGE" style={styles.picture} />
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  column: { alignItems: 'center', paddingVertical: Spacings.M, paddingHorizontal: Spacings.L },
  picture: { marginTop: getResponsiveValue(Spacings.XXL) },
}));
