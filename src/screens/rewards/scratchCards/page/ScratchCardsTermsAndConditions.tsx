/*
 * Shows the terms statement for scratch cards and opens the full terms from its link. The terms
 * are requested on render, not on press, so the press hands over whatever has arrived by then.
 */
import '#/domain/content/texts';
import { DeprecatedTermsAndConditionsBlock } from '#/components/campaignPage/TermsAndConditionsBlock';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTermsAndConditions } from '#/domain/content/posts/useTermsAndConditions';

/**
 * Both the query and the terms screen get this key, which keeps them on the same terms.
 */
const TERMS = 'scratch-cards';

export function ScratchCardsTermsAndConditions() {
  const t = useTranslation();
  // Until data arrives, or if none does, the press passes an empty list of sections.
  const { data = [] } = useTermsAndConditions(TERMS);
  return (
    <DeprecatedTermsAndConditionsBlock
      prefix={t('discover.termsStatement.prefix.rewards')}
      ctaText={t('discover.termsStatement.cta')}
      postfix={t('discover.termsStatement.postfix')}
      onPressCta={() =>
        NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
          sections: data,
          tncType: TERMS,
          navAnimation: NavigationAnimation.FromBottom,
        })
      }
    />
  );
}
