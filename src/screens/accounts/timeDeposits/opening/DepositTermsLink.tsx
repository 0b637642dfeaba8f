/*
 * Renders a text-style button that opens the time deposit section of the terms and conditions.
 */
import './texts';
import { TermsAndConditionsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';

/**
 * Kept outside the component because it needs neither props nor hooks. The section slides up from
 * the bottom and has a close icon in place of the back arrow, so it reads as a page laid over the
 * flow rather than its next step.
 */
const openTerms = () =>
  NavigationService.navigateWithParams(Routes.TermsAndConditionsStack, {
    screen: 'TermsAndConditionsSection',
    params: {
      sectionId: TermsAndConditionsContenfulSectionIds.timeDepositTnC,
      backIcon: 'close',
      navAnimation: NavigationAnimation.FromBottom,
    },
  });

export function DepositTermsLink() {
  const t = useTranslation();
  return <Button type="tertiary" label={t('accounts.timeDeposit.review.terms')} onPress={openTerms} />;
}
