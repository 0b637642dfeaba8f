import { useState } from 'react';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { refreshInvestmentAccount } from '../../state/accountState';
import { useRevokeInvestmentAccountConsentMutation } from '../account.generated';
import './texts';

/** Asks once more and withdraws the consent. A failure reaches `onFailed`, and the question stays open. */
export function useRevokeConsent(onRevoked: () => void, onFailed: (error: unknown) => void) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const confirmationModalManager = useIsVisible();
  const [isLoading, setIsLoading] = useState(false);
  const [revoke] = useRevokeInvestmentAccountConsentMutation();

  async function confirm() {
    if (isLoading) return;
    setIsLoading(true);
    try {
      await settleDeed(async () => {
        const { data } = await revoke();
        if (!data) throw new Error('The bank did not say whether the consent is withdrawn.');
      });
      // Every buy button goes by this record. A failure here takes nothing back.
      await dispatch(refreshInvestmentAccount()).catch((error) =>
        Logger.error(error, {}, { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_APPLICATION }),
      );
      confirmationModalManager.hide();
      onRevoked();
    } catch (error) {
      onFailed(error);
    } finally {
      setIsLoading(false);
    }
  }

  const confirmationModal = (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.keep')}
      isVisible={confirmationModalManager.isVisible}
      isLoading={isLoading}
      onClose={confirmationModalManager.hide}
      menuTitle={t('investments.revokeConsentFlow.confirmationModal.title')}
      menuDescription={t('investments.revokeConsentFlow.confirmationModal.description')}
      primaryButton={{ label: t('common.cta.confirm'), onPress: confirm, isLoading }}
    />
  );

  return { confirmationModalManager, confirmationModal, isLoading };
}
