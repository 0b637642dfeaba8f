import '#/domain/rewards/texts';
import '../selection/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useLeaveOnceChosen } from './useLeaveOnceChosen';

const PICTURE_SIZE = 280;

/** For a customer whose card spends from credit. */
export function CVP3IntroScreen({ route }: ScreenProps<'CVP3Intro'>) {
  const t = useTranslation();
  const { width, getResponsiveValue } = useDimensions();
  const onDismiss = route.params?.onDismiss;
  useLeaveOnceChosen(route);
  const side = Math.min(getResponsiveValue(PICTURE_SIZE, 'height'), width - 2 * Spacings.XXL);

  return (
    <View style={styles.page}>
      <TopNavBar
        isTransparent
        leftComponent={{ ...CloseButtonProps, onPress: onDismiss ?? NavigationService.goBack }}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <Illustration imageType="programmeChoice" style={{ width: side, height: side }} />
        <Text type="H2BoldBlack" role="heading" textAlign="center">
          {t('cards.cvp3.intro.title')}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center" mt="S">
          {t('cards.cvp3.intro.description')}
        </Text>
      </ScrollView>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        fallbackBackgroundColor={Colors.Supporting.background}
        primaryBtn={{
          label: t('cards.cvp3.intro.cta'),
          onPress: () => NavigationService.replace(Routes.CVP3Selection, { onDismiss }),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacings.XXL },
  footer: { position: 'relative' },
});
