/*
 * Fills the shared loan introduction with the wording, image and document names for splitting a
 * purchase. A feature flag picks one of two text keys for each document.
 */
import './texts';
import { useIsGlobalFeatureFlagEnabled } from '#/core/flags/useIsGlobalFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { ImageType } from '#/designKit/theme/ImageType';
import { LoanType } from '#/domain/loans/loanTypes';
import { Intro } from '../common/intro/Intro';

/**
 * Prefix of the text keys built below, so searching for a full key won't find its use here. With
 * the flag on, the first link ends in kfsLinkV2, otherwise in splitPurchaseKFS.
 */
const KEYS = 'loanOnCard.splitPurchaseIntroDrawer.content';

export function SplitPurchaseIntro({ onNextPress }: { onNextPress: () => void }) {
  const t = useTranslation();
  const isV2 = useIsGlobalFeatureFlagEnabled('global_kfs_link');
  return (
    <Intro
      // Its documents have names for either state of the flag, so both links always show.
      isKFSLinkV2
      loanType={LoanType.SPLIT_PURCHASE}
      image={ImageType.creditCashLoan}
      introTitle={t(`${KEYS}.title`)}
      introDescription={t(`${KEYS}.description`)}
      bottomDescriptionFirstPart={t(`${KEYS}.bottom1`)}
      kfsAndTncText={t(`${KEYS}.kfsLinkTextV2`)}
      kfsLink={t(`${KEYS}.${isV2 ? 'kfsLinkV2' : 'splitPurchaseKFS'}`)}
      tncLink={t(`${KEYS}.${isV2 ? 'tncLinkV2' : 'splitPurchaseTC'}`)}
      onPressNext={onNextPress}
    />
  );
}
