import { TermsAndConditionsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useHoldWayBack } from '#/core/navigation/wayBack';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { Text } from '#/designKit/text/Text';
import { setAuthFallbackTnCAcceptance } from '#/domain/cards/cardsSlice';
import { useLoading } from '#/domain/cards/data/useLoading';
import './texts';

export function AuthFallbackDocumentScreen({ route }: ScreenProps<'AuthFallbackDocument'>) {
  const { hasProgressButton, onPress } = route.params;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const { isLoading, track } = useLoading();
  useHoldWayBack(isLoading);

  async function accept() {
    if (!onPress || isLoading) return;
    // The action reports its own failure.
    await track(onPress).then(
      () => dispatch(setAuthFallbackTnCAcceptance(true)),
      () => undefined,
    );
    runInFront(NavigationService.goBack);
  }

  return (
    <>
      <VersionedDocumentScreen
        versionedDocumentType={VersionedDocumentTypes.TermsAndConditions}
        documentId={TermsAndConditionsContenfulSectionIds.cardAuthFallbackTnC}
        showNavbarTitle={false}
        hasProgressButton={hasProgressButton}
        onNextPress={accept}
        elementBeforeProgressButton={
          hasProgressButton && (
            <Text type="Label2LightGrey700" textAlign="center" mb="S">
              {t('cards.cardSetting.card.authFallback.TnC.footer')}
            </Text>
          )
        }
      />
      <FullScreenLoadingOverlay isVisible={isLoading} />
    </>
  );
}
