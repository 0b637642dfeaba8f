/*
 * Fills the shared product header with the accident picture, the offer's wording and three bullet
 * points with icons, for both versions of the product page.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ProductDetailsInformation } from '../common/productPage/ProductDetailsInformation';

/**
 * Takes no props, so the header stays the same whichever plan is selected or held.
 */
export function AccidentProductHead() {
  const t = useTranslation();
  return (
    <ProductDetailsInformation
      image="accidentCover"
      preTitle={t('insurance.common.getCoverageToday')}
      title={t('insurance.postOnboarding.drawer.offer.title')}
      subtitle={t('insurance.postOnboarding.signupNow')}
      bulletPointSections={[
        { title: t('insurance.postOnboarding.bulletPoint.1.description'), iconName: 'insurance' },
        { title: t('insurance.postOnboarding.bulletPoint.2.description'), iconName: 'date' },
        { title: t('insurance.postOnboarding.bulletPoint.3.description'), iconName: 'Remit' },
      ]}
    />
  );
}
