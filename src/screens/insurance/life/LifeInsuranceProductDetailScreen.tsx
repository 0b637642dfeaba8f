import './texts';
import '../common/texts';
import { StyleSheet } from 'react-native';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedTopNavBarTrigger } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarTrigger';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { InsuranceProduct } from '../common/insuranceConstants';
import { InsuranceDisclaimerLink } from '../common/legal/InsuranceDisclaimerLink';
import { PlanDocumentModule } from '../common/legal/PlanDocumentModule';
import { LifeInsuranceProductOverviewModule } from '../common/productPage/LifeInsuranceProductOverviewModule';
import { ProductDetailsInformation } from '../common/productPage/ProductDetailsInformation';
import { ProductDetailsLayout } from '../common/productPage/ProductDetailsLayout';
import { InsurancePlanCard } from '../plans/card/InsurancePlanCard';
import { InsurancePlanCarousel } from '../plans/card/InsurancePlanCarousel';
import { InsurancePlanCarouselItem } from '../plans/card/InsurancePlanCarouselItem';
import { useLifeApplication } from './lifeApplication';
import { useLifeInsuranceProductDetailScreenPresenter } from './useLifeInsuranceProductDetailScreenPresenter';

const { lifeDisclaimer, lifeWording } = InsuranceContentfulSectionIds;

export function LifeInsuranceProductDetailScreen() {
  const t = useTranslation();
  const { footer } = useLifeApplication();
  const { quotes, plans, overviewItems, isSmoker, toggleSmoker } = useLifeInsuranceProductDetailScreenPresenter();

  return (
    <ProductDetailsLayout title={t('insurance.life.name')} footerHeight={footer.height}>
      <AnimatedTopNavBarTrigger>
        <ProductDetailsInformation
          image="lifeCover"
          preTitle={t('insurance.life.preTitle')}
          title={t('insurance.life.name')}
          subtitle={t('insurance.life.subtitle')}
        />
      </AnimatedTopNavBarTrigger>
      <Module moduleBodyStyle={styles.question}>
        <ToggleItem
          title={t('insurance.life.smoker')}
          subtitle={t('insurance.life.smoker.description')}
          value={isSmoker}
          onToggle={toggleSmoker}
        />
      </Module>
      {quotes.hasError ? (
        <Module>
          <ErrorBlock imageSize="MODULE" onRetryPress={quotes.refetch} />
        </Module>
      ) : (
        <InsurancePlanCarousel
          data={plans}
          defaultIndex={1}
          renderItem={({ item: { card }, ...position }) => (
            <InsurancePlanCarouselItem {...position} displayText={card.title}>
              <InsurancePlanCard {...card} />
            </InsurancePlanCarouselItem>
          )}
        />
      )}
      <LifeInsuranceProductOverviewModule headerTitle={t('insurance.life.overview.title')} items={overviewItems} />
      <PlanDocumentModule
        productId={InsuranceProduct.LIFE}
        documents={[{ title: t('insurance.planDocuments.wording'), sectionId: lifeWording }]}
      />
      <InsuranceDisclaimerLink contentfulSectionId={lifeDisclaimer} />
    </ProductDetailsLayout>
  );
}

const styles = StyleSheet.create({ question: { paddingHorizontal: 0, paddingVertical: Spacings.XS } });
