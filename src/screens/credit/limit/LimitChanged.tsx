import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';

export function LimitChanged({ limit }: { limit: number }) {
  const t = useTranslation();
  return (
    <SuccessScreen
      animate
      image="success"
      title={t('lending.creditLimit.changed.title', { limit: inHkd(limit) })}
      subtitle={t('lending.creditLimit.changed.description')}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}
