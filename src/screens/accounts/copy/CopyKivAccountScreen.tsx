/*
 * Shows the account's details in a card, with a button below that leads on to the screen for
 * copying proxies. It holds no state and loads nothing itself: the card is given no props.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { KivAccountCard } from '#/domain/payments/receiving/KivAccountCard';
import { ScrollPage } from '../detail/ScrollPage';
import './texts';

export function CopyKivAccountScreen() {
  const t = useTranslation();
  return (
    <ScrollPage title={t('accounts.copy.title')}>
      <KivAccountCard />
      <Button
        type="tertiary"
        label={t('accounts.copy.proxies.title')}
        onPress={() => NavigationService.navigateWithParams(Routes.CopyProxy)}
      />
    </ScrollPage>
  );
}
