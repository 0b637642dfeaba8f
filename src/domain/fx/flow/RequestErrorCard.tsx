import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';

export function RequestErrorCard() {
  const t = useTranslation();
  return (
    <Card disableShadow px="M" py="M">
      <Text type="Label1BoldBlack" role="alert">
        {t('accounts.fx.oneTime.requestFx.error.title')}
      </Text>
      <Text type="Label2LightBlack">{t('accounts.fx.oneTime.requestFx.error.description')}</Text>
    </Card>
  );
}
