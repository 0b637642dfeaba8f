/*
 * Warns in a single paragraph that the top-up figures may still change; the caller holds the open
 * state and passes it straight through to the drawer.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { type DrawerState, TopUpDrawer } from './drawerParts';

export function TopupLoanRemainingPrincipalDisclaimerDrawer(drawer: DrawerState) {
  const t = useTranslation();
  return (
    <TopUpDrawer {...drawer} title={t('loanOnCard.topup.subjectToChangeReminderDrawer.title')}>
      <Text type="Label1LightBlack">{t('loanOnCard.topup.subjectToChangeReminderDrawer.description')}</Text>
    </TopUpDrawer>
  );
}
