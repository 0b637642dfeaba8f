import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { FallbackPage } from './FallbackPage';

export function NotAvailableScreen() {
  const t = useTranslation();

  return (
    <FallbackPage testID="NotAvailableScreen">
      <Illustration imageType="comingSoon" imageSize="FULL_PAGE" />
      <Text type="H3MediumBlack" role="heading" textAlign="center" mt="S">
        {t('app.notAvailable.title')}
      </Text>
      <Text type="BodyLightGrey700" textAlign="center" mt="S">
        {t('app.notAvailable.description')}
      </Text>
    </FallbackPage>
  );
}
