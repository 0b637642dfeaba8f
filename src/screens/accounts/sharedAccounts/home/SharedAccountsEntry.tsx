import '../texts';
import { NO_BREAK_SPACE } from '#/components/numbers/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import { getSharedAccountRequests, hasJoined } from '../model/roles';
import { useSharedAccounts } from '../model/useSharedAccounts';
import { SharedRow } from '../SharedRow';

/** The way in from the account screen. It says when somebody waits for an answer. */
export function SharedAccountsEntry() {
  const t = useTranslation();
  const { sharedAccounts, isLoading, hasError } = useSharedAccounts();
  const { inviteList, approvalList } = getSharedAccountRequests(sharedAccounts);
  const count = inviteList.length + approvalList.length;
  const names = sharedAccounts.filter(hasJoined).map(({ name }) => name);
  // Whoever may have an account is not invited to open one. The blank keeps the line's place.
  const invitation = isLoading || hasError ? NO_BREAK_SPACE : t('accounts.sharedAccount.card.description');

  return (
    <Card disableShadow>
      <SharedRow
        icon={<Icon name="people" size={Spacings.L} color={Colors.Primary.brand} />}
        title={t('accounts.sharedAccount.card.title')}
        description={names.join(' · ') || invitation}
        end={
          count > 0 ? (
            <Pill type={PillType.PROGRESS} text={t('accounts.sharedAccount.requests.count', { count })} />
          ) : undefined
        }
        onPress={() => NavigationService.navigateWithParams(Routes.SharedAccountHome)}
      />
    </Card>
  );
}
