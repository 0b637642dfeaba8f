/*
 * Tells the customer that another bank is now linked. The bank comes from the route, while the
 * permissions and expiry date come from the consents that useConsents reads again, matched by
 * bankId. Both stay undefined until that answer is in, or if no consent matches, so ConsentSuccess
 * must cope without them.
 */
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConsentSuccess } from '../blocks/ConsentSuccess';
import { useConsents } from '../consents/useConsents';

export function IADSConsumerSuccessScreen({ route }: ScreenProps<'IADSConsumerSuccessScreen'>) {
  const t = useTranslation();
  const { bank } = route.params;
  const { consumerAccountConsents, isFresh } = useConsents();
  // Until the list has been read again, it may hold the consent that this one has replaced.
  const consent = isFresh ? consumerAccountConsents.find(({ bankId }) => bankId === bank.bankId) : undefined;
  return (
    <ConsentSuccess
      title={t('common.iads.consumerSuccessScreen.title')}
      description={t('common.iads.consumerSuccessScreen.description')}
      logoId={bank.bankCode}
      name={bank.bankName}
      permissions={consent?.permissions}
      expiryDate={consent?.expirationDate}
      onDone={() => NavigationService.popTo(Routes.AccountInformationSharingScreen)}
    />
  );
}
