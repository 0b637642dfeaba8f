import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

export function LimitChanged({ limit }: { limit: number }) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('lending.creditLimit.changed.title', { limit: inHkd(limit) }),
        description: t('lending.creditLimit.changed.description'),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}
