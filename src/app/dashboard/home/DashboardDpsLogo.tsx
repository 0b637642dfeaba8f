/*
 * Shows the deposit protection logo as a link. The launch hook supplies both the press handler and
 * a popup, and the two belong together: the popup is rendered beside the logo.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { useLaunchUrlWithPopup } from '#/components/hooks/useLaunchUrlWithPopup';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Spacings } from '#/designKit/theme/Spacings';

export function DashboardDpsLogo() {
  const t = useTranslation();
  // The address is itself a text, so each language can lead to its own page.
  const { onPressCta, popupAlert } = useLaunchUrlWithPopup(t('dashboard.depositProtection.url'));

  return (
    <>
      <PressableOpacity
        role="link"
        aria-label={t('dashboard.depositProtection')}
        onPress={onPressCta}
        rootStyle={styles.logo}
      >
        <Illustration imageType="depositProtectionSchemeLogo" style={styles.picture} />
      </PressableOpacity>
      {popupAlert}
    </>
  );
}

/**
 * The picture has a fixed size, so the page does not shift while it is drawn.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginVertical: Spacings.XL },
  picture: { width: 200, height: 63 },
});
