import './texts';
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Text } from '#/designKit/text/Text';
import type { TenorLimit } from '#/domain/loans/application/minTenor';
import { LoanType } from '#/domain/loans/loanTypes';
import { inWholeHkd } from '../loanAmounts';

type ModalProps = { entry: TenorLimit; loanType: LoanType; onConfirm: () => void; onClose: () => void };

function EnableTenorBoxModal({ entry: { tenor, maxLoanAmountCanBorrow }, loanType, onConfirm, onClose }: ModalProps) {
  const t = useTranslation();
  const product = loanType === LoanType.TOP_UP ? 'topup' : 'cashloc';
  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible
      title={t('loanOnCard.cashloc.calculator.enableTenorBoxModal.title', { tenor })}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirm }}
      onClose={onClose}
    >
      <Text type="Label1LightGrey700" textAlign="center" px="L">
        {t(`loanOnCard.${product}.calculator.enableTenorBoxModal.description`, {
          tenor,
          amountWithCurrency: inWholeHkd(maxLoanAmountCanBorrow),
        })}
      </Text>
    </CustomMenuModal>
  );
}

type Options = { loanType: LoanType; onConfirmChangeAmountWithTenor: (entry: TenorLimit) => void };

/** Offers the smaller amount at which a tenor becomes possible. */
export function useDisplayEnableTenorBoxModal({ loanType, onConfirmChangeAmountWithTenor }: Options) {
  const [entry, setEntry] = useState<TenorLimit>();
  const close = () => setEntry(undefined);

  function confirm(confirmed: TenorLimit) {
    onConfirmChangeAmountWithTenor(confirmed);
    close();
  }

  return {
    showEnableTenorBoxModal: (shown: TenorLimit) => setEntry(shown),
    enableTenorBoxModal: entry ? (
      <EnableTenorBoxModal entry={entry} loanType={loanType} onConfirm={() => confirm(entry)} onClose={close} />
    ) : null,
  };
}
