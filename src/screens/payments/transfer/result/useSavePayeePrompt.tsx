import './texts';
import { useState } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { isPersonSaved } from '#/domain/payments/payees/model/findPayee';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { useGetCreatePayeeLockQuery } from '#/domain/payments/payees/payees.generated';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { getShownPayeeName } from '../details/describePayee';
import type { PaymentStepProps } from '../flow/PaymentStepProps';

function getIdentifierType({ phoneNumber, email, fpsId }: PayeeIdentifier) {
  if (phoneNumber) return 'PHONE';
  if (email) return 'EMAIL';
  return fpsId ? 'FPSID' : 'BANK';
}

/** Leaves the flow, after offering once to save a person who was paid and is not in the list. */
export function useSavePayeePrompt(data: PaymentData, payees: PaymentStepProps['payees'], isPaid: boolean) {
  const t = useTranslation();
  const [prompt, setPrompt] = useState<'open' | 'answered'>();
  const { payee, currency } = data;
  const identifier = payeeToIdentifier(payee);
  const isNew = !data.isSavedPayee && !isPersonSaved(payee, payees, currency);
  const isWorthSaving = isPaid && isNew && !data.isMerchantParticipant && !data.isSuspicious;
  const lock = useGetCreatePayeeLockQuery({ skip: !isWorthSaving }).data?.getCreatePayeeLock;
  const isDue = isWorthSaving && lock?.isThirdPartyPayeeRegistrationEnabled && !prompt;

  function decline() {
    setPrompt('answered');
    NavigationService.goBack();
  }

  function save() {
    setPrompt('answered');
    NavigationService.replace(Routes.AddContact, {
      identifierType: getIdentifierType(identifier),
      prefill: { name: payee.name, identifier, currency },
    });
  }

  return {
    onPressDone: () => (isDue ? setPrompt('open') : NavigationService.goBack()),
    savePayeePrompt: (
      <PopupAlert
        isVisible={prompt === 'open'}
        title={t('payment.savePayeePrompt.title')}
        description={t('payment.savePayeePrompt.description', { name: getShownPayeeName(data) })}
        primaryButton={{ label: t('payment.savePayeePrompt.cta'), onPress: save }}
        secondaryButton={{ label: t('common.notNow'), onPress: decline }}
        onCancel={() => setPrompt('answered')}
      />
    ),
  };
}
