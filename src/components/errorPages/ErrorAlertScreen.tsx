/*
 * Fills the screen with an error's title, description and code above a Done button. The content
 * arrives in the route params, with title and description as text keys that are translated here.
 * Done and the back handler share one close function, so both ways out lead to the same place.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { iPhoneXPadding } from '#/designKit/theme/safeArea';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { useCloseErrorAlert } from './useCloseErrorAlert';
import './texts';

/** Shows a known error in place of the screen that met it. */
export function ErrorAlertScreen({ route }: ScreenProps<'ErrorAlert'>) {
  // The route to close to may be undefined, and closing then goes back, or starts the stack over
  // if there is nothing to go back to.
  const { errorCode, errorMessage, navigateRouteOnClose } = route.params;
  const t = useTranslation();
  const close = useCloseErrorAlert(navigateRouteOnClose);
  // Without this, a back press would not honour the route that the error names.
  useBackHandler({ backHandler: close });
  // Dark status bar content is needed for contrast with the white page.
  useStatusBar('dark-content');

  return (
    <View style={styles.screen}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.column}>
        <View style={styles.circle}>
          <Image
            aria-hidden
            source={getImage('exclamationMark')}
            tintColor={Colors.Primary.white}
            style={styles.mark}
          />
        </View>
        <Text type="H3BoldBlack" role="heading" textAlign="center" mt="M">
          {t(errorMessage.titleTS)}
        </Text>
        <Text type="BodyLightGrey700" role="alert" textAlign="center" mt="S">
          {t(errorMessage.descriptionTS)}
        </Text>
        <Text type="Label2LightGrey700" textAlign="center" mt="L" selectable>
          {t('components.errorAlert.code', { code: errorCode })}
        </Text>
      </ScrollView>
      <View style={styles.buttonArea}>
        <Button label={t('common.cta.done')} onPress={close} mb="M" />
      </View>
    </View>
  );
}

/**
 * The column's flexGrow lets a short message sit in the middle while a long one scrolls, and the
 * button stays outside the scrolling part. A radius of 40 is more than half of 56, so the box is
 * drawn as a full circle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 43 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 40,
    backgroundColor: Colors.State.negative,
  },
  mark: { width: 34, height: 34 },
  buttonArea: { marginTop: Spacings.M, marginHorizontal: Spacings.L, marginBottom: iPhoneXPadding('sm') },
});
