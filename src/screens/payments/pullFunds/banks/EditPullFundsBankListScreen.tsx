import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { getLocalizedBankLabelWithCode } from '#/domain/payments/payees/banks/bankLabels';
import type { SavedBankFragment } from '#/domain/payments/pulls/pullFunds.generated';
import { ConfirmationKeyTitles } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { SavedBankList } from './SavedBankList';
import { useLinkChanges } from './useLinkChanges';
import type { LinkedBanks } from './useLinkedBanks';
import { useLinkedBanks } from './useLinkedBanks';
import '../texts';

export function EditPullFundsBankListScreen() {
  const { data, isLoading, refetch } = useLinkedBanks();

  if (data) return <EditPullFundsBankListScreenComponent {...data} />;
  return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
}

function EditPullFundsBankListScreenComponent({ savedBanks, banks }: LinkedBanks) {
  const t = useTranslation();
  const locale = useLocale();
  const { unlinkBank } = useLinkChanges();
  const { askToConfirm, changeModals } = useConfirmedChange();

  const askToUnlink = ({ id, bankCode, accountNumber }: SavedBankFragment) =>
    askToConfirm({
      title: t('payment.pullFunds.unlink.title'),
      cancelLabel: t('common.cta.keep'),
      description: t('payment.pullFunds.unlink.description'),
      keyValues: [
        {
          keyTitle: t(ConfirmationKeyTitles.BANK),
          value: getLocalizedBankLabelWithCode(bankCode, banks, locale, t),
          multipleLines: true,
        },
        { keyTitle: t(ConfirmationKeyTitles.ACCOUNT_NUMBER), value: accountNumber },
      ],
      send: () => unlinkBank(id),
      success: { title: t('payment.pullFunds.unlink.success') },
    });

  return (
    <GroundPage>
      <StepTemplate>
        <PageHeading title={t('payment.pullFunds.edit.title')} description={t('payment.pullFunds.edit.description')} />
        {savedBanks.length > 0 ? (
          <SavedBankList savedBanks={savedBanks} rightIcon="trash" getOnPress={(saved) => () => askToUnlink(saved)} />
        ) : (
          <NoItemsView imageType="emptyState" title={t('payment.pullFunds.noBanks')} />
        )}
      </StepTemplate>
      {changeModals}
    </GroundPage>
  );
}
