import './texts';
import '../details/texts';
import { inHkd } from '#/components/numbers/inHkd';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

/** A limit can be lowered while the account is on hold, which that does not end. */
export function LimitChanged({ limit, isOnHold }: { limit: number; isOnHold?: boolean }) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('lending.creditLimit.changed.title', { limit: inHkd(limit) }),
        description: t(isOnHold ? 'lending.creditAccountDetailsV2.onHold' : 'lending.creditLimit.changed.description'),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}
