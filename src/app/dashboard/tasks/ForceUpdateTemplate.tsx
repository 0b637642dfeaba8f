import { ScrollView, View } from 'react-native';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';

type Props = {
  image: ImageType;
  title: string;
  description: string;
  primaryBtn: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  /** The way out for a customer who cannot do the task now. */
  tertiaryBtn?: ButtonRecord;
};

export function ForceUpdateTemplate({ image, title, description, ...buttons }: Props) {
  const styles = useStyles();
  useStatusBar('dark-content');

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Illustration imageType={image} imageSize="FULL_PAGE" />
        <Text type="H2BoldBlack" role="heading" textAlign="center" mt="M">
          {title}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center" mt="SM">
          {description}
        </Text>
      </ScrollView>
      <CtaFooter {...buttons} footerStyle={styles.footer} />
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: getResponsiveValue(100),
    paddingBottom: Spacings.L,
    paddingHorizontal: getResponsiveValue(48),
  },
  footer: { position: 'relative' },
}));
