/*
 * Gives fund documents their titles and opens them on the PDF screen. Title keys are built from
 * the document type at run time, so a fallback goes along with each lookup for types that have no
 * text. The list item hook builds on the translation hook and adds the navigation, with the
 * caller's callbacks run beforehand.
 */
import './texts';
import { Journey, Squad } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import type { FundProductDetailsFragment } from '../common/fundProduct.generated';

/**
 * The type is enough to find a title and to fetch the file later.
 */
export type FundDocument = Pick<FundProductDetailsFragment['documents'][number], 'type'>;

/**
 * If the type has no text, the third item of a list, at index 2, is called "Document 3" in
 * English, and a lone document "Fund document".
 */
export function useFundDocumentTypeTranslation() {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const tags = { squad: Squad.MF, journey: Journey.MF_PRODUCT_DETAIL_PDF };

  return {
    translateDocumentTitle: (type: string, logNamespace: string) =>
      translate(`mutualFunds.product.document.${type}.title`, {
        ...tags,
        logNamespace,
        fallback: t('mutualFunds.product.document.fallback.title'),
      }),
    /** `index` is the document's place in its list, from 0. */
    translateDocumentListItemTitle: (type: string, index: number, logNamespace: string) =>
      translate(`mutualFunds.product.document.${type}.listItem.title`, {
        ...tags,
        logNamespace,
        fallback: t('mutualFunds.product.document.fallback.listItem.title', { number: index + 1 }),
      }),
  };
}

type ListItemOptions = {
  isin: string;
  /** The caller's own step before it is left. */
  onNavigateAway: () => void;
  onDismiss: () => void;
  /**
   * Optional extra step, run after the dismissal and just before the navigation.
   */
  onNavigateToPdfScreen?: () => void;
};

export function useFundDocumentListItem({ isin, onNavigateAway, onDismiss, onNavigateToPdfScreen }: ListItemOptions) {
  const { translateDocumentListItemTitle } = useFundDocumentTypeTranslation();

  // The order counts: the caller's step and the dismissal come before the navigation, so the
  // drawer has been told to close when the PDF screen is opened. None of the callbacks is awaited.
  function navigateToPDFDocumentScreen(document: FundDocument) {
    onNavigateAway();
    onDismiss();
    onNavigateToPdfScreen?.();
    NavigationService.navigateWithParams(Routes.MutualFundDocument, { isin, document });
  }

  return { translateDocumentListItemTitle, navigateToPDFDocumentScreen };
}
