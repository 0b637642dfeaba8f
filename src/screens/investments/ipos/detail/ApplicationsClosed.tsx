import '../errorTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';

/** In place of an offering that has ended without the customer. */
export function ApplicationsClosed() {
  const t = useTranslation();
  return (
    <NoItemsView
      imageType="noResult"
      title={t('investments.errors.ERR_INVEST_IPO_001.title')}
      description={t('investments.errors.ERR_INVEST_IPO_001.description')}
    />
  );
}
