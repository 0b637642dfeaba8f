import { useEffect, useEffectEvent } from 'react';
import { useDocumentVersions } from '#/components/legalDocument/useDocumentVersions';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { navigateToOnboardingTermsAndConditions } from '../../signUp/terms/navigateToOnboardingTermsAndConditions';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_force_review_updated_tnc: true;
  }
}

const LAST_REVIEWED = AsyncStorageKeys.INVESTMENTS_LAST_REVIEWED_DOCUMENT_VERSION;

/** Whoever doesn't agree to the new terms can't stay. */
function leaveInvestments() {
  NavigationService.popTo(Routes.InvestmentsStack);
  NavigationService.goBack();
}

/** Opens the investment terms when there is a version that the customer has not reviewed. */
export function useForceReviewUpdatedTnc({ lazy = false, skip = false }: { lazy?: boolean; skip?: boolean }) {
  const { versions, loading, refetch } = useDocumentVersions([VersionedDocumentTypes.Investments], {
    fetchPolicy: 'network-only',
    lazy: lazy || skip,
  });

  const review = useEffectEvent(async (current: string | undefined) => {
    if (skip || !current) return;
    const reviewed = await getItem<string>(LAST_REVIEWED);
    if (String(reviewed ?? '').trim() === current.trim()) return;
    invalidateCacheAndRefetchQueries(['contentfulVersionedDocumentWithSections']);
    navigateToOnboardingTermsAndConditions({
      lastViewedVersionKey: LAST_REVIEWED,
      onClose: leaveInvestments,
    });
  });

  // After every reading, also one of the same version: the customer may have got past the terms without agreeing.
  useEffect(() => void review(versions[0]), [versions]);

  return { loading, refetch: async () => void (skip || (await refetch())) };
}
