/*
 * Opens the document screen from the bottom with the given params. The progress button is off
 * unless asked for, and the section id is set after the spread, so the other params cannot replace
 * it.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { InvestmentsDocumentParams } from './InvestmentsDocumentParams';

export const navigateToInvestmentsVersionedDocumentScreen = (
  contentfulSectionId: string,
  { hasProgressButton = false, ...params }: Omit<InvestmentsDocumentParams, 'contentfulSectionId'> = {},
) =>
  NavigationService.navigateWithParams(Routes.InvestmentsVersionedDocumentScreen, {
    ...params,
    contentfulSectionId,
    hasProgressButton,
    navAnimation: NavigationAnimation.FromBottom,
  });
