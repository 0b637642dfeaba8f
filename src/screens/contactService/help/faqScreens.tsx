import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ScreenProps, SwitchRoutes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { IconButton } from '#/designKit/topNavBar/types';
import { FaqView } from './FaqView';
import { FaqViewV2 } from './FaqViewV2';

function FaqPage({ leave, children }: { leave: IconButton; children: ReactNode }) {
  const t = useTranslation();
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={leave} centerComponent={t('faqs.home.title')} />
      {children}
    </View>
  );
}

export function FaqHomeScreen() {
  const isPostOnboarding = useTypedSelector(
    ({ app }) => app.currentSwitchRoute === SwitchRoutes.OnboardingSuccessStack,
  );
  return (
    <FaqPage leave={BackButtonProps}>
      <FaqView shouldHideHotline={isPostOnboarding} />
    </FaqPage>
  );
}

export function FaqFilteredScreenV2({ route }: ScreenProps<'FaqFiltered'>) {
  return (
    <FaqPage leave={CloseButtonProps}>
      <FaqViewV2 primaryTags={route.params?.primaryTags} relatedTags={route.params?.relatedTags} />
    </FaqPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: SAFE_AREA_BOTTOM_PADDING, backgroundColor: Colors.Primary.white },
});
