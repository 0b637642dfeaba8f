import { InvestmentsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import type { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { navigateToInvestmentsVersionedDocumentScreen } from '../../common/documents/navigateToInvestmentsVersionedDocumentScreen';

type Options = {
  /** Remembers the version that the customer has agreed to. */
  lastViewedVersionKey?: AsyncStorageKeys;
  onAgreed?: (version: string) => void;
  onClose?: () => void;
};

/** The terms of the investment account, to be read to the end. */
export function navigateToOnboardingTermsAndConditions({ lastViewedVersionKey, onAgreed, onClose }: Options = {}) {
  navigateToInvestmentsVersionedDocumentScreen(InvestmentsContenfulSectionIds.investmentTermsAndConditions, {
    hasProgressButton: true,
    hasCloseButton: true,
    onClose,
    onNext(version) {
      if (lastViewedVersionKey) void setItem(lastViewedVersionKey, version);
      onAgreed?.(version);
    },
  });
}
