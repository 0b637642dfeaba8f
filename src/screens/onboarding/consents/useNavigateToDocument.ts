/*
 * Maps the section id of a legal document to the screen that shows it. The hook hands out one
 * module-level function, so its identity is the same on every render and it can stand in
 * dependency lists without causing effects to run again.
 */
import {
  CreditApplicationContenfulSectionIds,
  TermsAndConditionsContenfulSectionIds,
} from '#/components/legalDocument/sectionIds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';

const navAnimation = NavigationAnimation.FromBottom;
/**
 * Passed to the screens that take a backIcon parameter; the credit terms and key fact screens get
 * just the animation.
 */
const backIcon = 'close';

function navigateToDocument(sectionId: string): void {
  // Taken off its object, so navigateWithParams is called here without NavigationService as its
  // this.
  const { navigateWithParams } = NavigationService;
  const ids = CreditApplicationContenfulSectionIds;
  switch (sectionId) {
    case ids.privacyPolicy:
      navigateWithParams(Routes.PrivacyPolicyStack, {
        screen: Routes.PrivacyPolicyHome,
        params: { backIcon },
        navAnimation,
      });
      break;
    case ids.Pics:
      navigateWithParams(Routes.PICSStack, { screen: Routes.PICSHome, params: { backIcon }, navAnimation });
      break;
    case ids.creditCardTAC:
      navigateWithParams(Routes.CreditTermsAndConditions, { navAnimation });
      break;
    case ids.keyFactStatement:
      navigateWithParams(Routes.CreditKeyFactStatements, { navAnimation });
      break;
    // Both ids open the same screen, which learns from the sectionId parameter which section is
    // meant. An id that matches no case opens nothing and raises no error.
    case ids.majorTermsAndConditions:
    case TermsAndConditionsContenfulSectionIds.schedule3TnC:
      navigateWithParams(Routes.TermsAndConditionsStack, {
        screen: Routes.TermsAndConditionsSection,
        params: { sectionId, backIcon },
        navAnimation,
      });
  }
}

/** Opens a legal document of the credit application by the id of its section. */
export const useNavigateToDocument = () => navigateToDocument;
