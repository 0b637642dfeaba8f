import '#/domain/content/marketing/texts';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { ReceiveMobileUpdateInfoDrawer } from '#/domain/content/marketing/ReceiveMobileUpdateInfoDrawer';
import { useReceiveMobileUpdates } from '#/domain/content/marketing/useReceiveMobileUpdates';
import { useReceiveMobileUpdatesOverlayCache } from './useReceiveMobileUpdatesOverlayCache';

/** The home screen opens it for those who have refused marketing calls. */
export function ReceiveMobileUpdatesScreen() {
  const t = useTranslation();
  const info = useIsVisible();
  const { isLoading, skipCount, updateCache } = useReceiveMobileUpdatesOverlayCache();
  const { hasAgreed, isUndecided, isLoadingApi, onPressMarketingCta, errorAlert } = useReceiveMobileUpdates();
  const state = hasAgreed ? 'enabled' : 'offer';

  // Whichever way the customer leaves, they have been asked.
  useEffect(() => {
    if (!isLoading) void updateCache(skipCount + 1);
  }, [isLoading, skipCount, updateCache]);

  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={CloseButtonProps} />
      <UserInputTemplate
        centerVertically
        disableEnteringAnimation
        isFooterBlurred={false}
        imageComponent={<Illustration imageType="onboardingScheduleACall" imageSize="FULL_PAGE" />}
        title={t(`receiveMobileUpdate.${state}.title`)}
        description={t(`receiveMobileUpdate.${state}.description`)}
        primaryBtn={
          hasAgreed
            ? { label: t('common.cta.done'), onPress: NavigationService.goBack }
            : {
                label: t('receiveMobileUpdate.cta'),
                isDisabled: isUndecided,
                isLoading: isLoadingApi,
                onPress: onPressMarketingCta,
              }
        }
        secondaryBtn={{ label: t('receiveMobileUpdate.info.open'), onPress: info.show }}
        tertiaryBtn={hasAgreed ? undefined : { label: t('common.notNow'), onPress: NavigationService.goBack }}
      />
      <ReceiveMobileUpdateInfoDrawer modal={info} />
      {errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Primary.white } });
