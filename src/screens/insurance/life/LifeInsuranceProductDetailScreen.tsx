/*
 * Lays out the product page for life cover: an introduction, the plan choice with its smoking
 * question, highlights, policy wording and disclaimer. Plan, smoking answer and quotes come from
 * the presenter, which reads the application state shared with the footer and the drawers, so a
 * choice made here changes the price shown there. The page itself keeps no state.
 */
import './texts';
import { LifeInsuranceCalculatorModule } from '../hub/lifeCalculator/LifeInsuranceCalculatorModule';
import '../common/texts';
import { StyleSheet } from 'react-native';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { InsuranceDisclaimerLink } from '../common/legal/InsuranceDisclaimerLink';
import { PlanDocumentModule } from '../common/legal/PlanDocumentModule';
import { LifeInsuranceProductOverviewModule } from '../common/productPage/LifeInsuranceProductOverviewModule';
import { ProductDetailsInformation } from '../common/productPage/ProductDetailsInformation';
import { ProductDetailsLayout } from '../common/productPage/ProductDetailsLayout';
import { useLifeApplication } from './lifeApplication';
import { useLifeInsuranceProductDetailScreenPresenter } from './useLifeInsuranceProductDetailScreenPresenter';

const { lifeDisclaimer, lifeWording } = InsuranceContentfulSectionIds;

export function LifeInsuranceProductDetailScreen() {
  const t = useTranslation();
  // The footer is drawn outside this screen, so its measured height comes through the shared state
  // and goes to the layout as footerHeight.
  const { footer } = useLifeApplication();
  const { quotes, selectedPlanId, selectPlan, overviewItems, isSmoker, toggleSmoker } =
    useLifeInsuranceProductDetailScreenPresenter();

  // When quotes fail, the calculator and the smoking toggle inside it give way to an error block
  // whose retry calls quotes.refetch; the rest of the page stays. While quotes load, the
  // calculator gets undefined instead of data, so no earlier prices are passed on.
  return (
    <ProductDetailsLayout title={t('insurance.life.name')} footerHeight={footer.height}>
      <ProductDetailsInformation
        image="lifeCover"
        preTitle={t('insurance.life.preTitle')}
        title={t('insurance.life.name')}
        subtitle={t('insurance.life.subtitle')}
      />
      {quotes.hasError ? (
        <Module>
          <ErrorBlock imageSize="MODULE" onRetryPress={quotes.refetch} />
        </Module>
      ) : (
        <LifeInsuranceCalculatorModule
          quotes={quotes.isLoading ? undefined : quotes.data}
          selectedPlanId={selectedPlanId}
          onSelect={selectPlan}
        >
          <ToggleItem
            title={t('insurance.life.smoker')}
            subtitle={t('insurance.life.smoker.description')}
            value={isSmoker}
            onToggle={toggleSmoker}
            containerStyle={styles.question}
          />
        </LifeInsuranceCalculatorModule>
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

/**
 * Sets the toggle's horizontal padding and margin to zero, which leaves the side spacing to the
 * calculator around it.
 */
const styles = StyleSheet.create({ question: { paddingHorizontal: 0, marginHorizontal: 0 } });
