import './edit/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

/** For a page that has outlived its payee. */
export function PayeeGone() {
  const t = useTranslation();
  return (
    <>
      <TopNavBar isTransparent leftComponent={BackButtonProps} />
      <NoItemsView imageType="noResult" title={t('payment.payee.editContact.delete.success.title')} />
    </>
  );
}
