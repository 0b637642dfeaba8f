/*
 * Lays out the home insurance product page, the first step of the journey. The page runs from the
 * hero through highlights and overviews to the questions, the plans and the legal documents, with
 * the footer outside the scroll view. The refs come from the scroll provider, so the footer and
 * the policy period step can move this page too. Answering both questions brings the plans into
 * view.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { InsuranceDisclaimerLink } from '../../common/legal/InsuranceDisclaimerLink';
import { PlanDocumentModule } from '../../common/legal/PlanDocumentModule';
import { TyphoonAlertNotice } from '../../common/notices/InsuranceServiceNotice';
import { InsuranceProductHighlightCarousel } from '../../common/productPage/InsuranceProductHighlightCarousel';
import { ProductHero } from '../../common/productPage/ProductHero';
import { InsuranceProductOverviewsModule } from '../../hub/overviews/InsuranceProductOverviewsModule';
import { useHomeInsuranceProductOverviews } from '../../hub/overviews/useHomeInsuranceProductOverviews';
import { HomeInsuranceCtaFooter } from '../journey/HomeInsuranceCtaFooter';
import { useHomeInsuranceScroll } from '../journey/HomeInsuranceScrollProvider';
import { useOnOccupancyAndAreaTypeSelected } from '../journey/stepHooks';
import { HomeInsurancePlanCarousel } from './HomeInsurancePlanCarousel';
import { HomeInsuranceQuoteModule } from './HomeInsuranceQuoteModule';
import { HOME_HIGHLIGHTS, useHomeInsuranceProductHighlightItems } from './useHomeInsuranceProductHighlightItems';
import '../../common/texts';
import '../texts';

export function HomeInsuranceProductDetailScreen() {
  const t = useTranslation();
  // The footer reports its height through `onLayout`, and the scroll content adds that much
  // padding below. Without it the footer could cover the last links on the page. The height is
  // measured because the footer changes between a lone button and a button with a quote.
  const footer = useComponentLayout();
  const highlights = useHomeInsuranceProductHighlightItems();
  const overviews = useHomeInsuranceProductOverviews();
  // Each of the three marker refs sits on a view with `collapsable={false}`. Android may otherwise
  // drop a view that only groups others, and there would be nothing to measure. `topRef` has to
  // stay on the first view in the content, as the other positions are counted from it.
  const { scrollRef, topRef, questionsRef, plansRef, scrollToSection } = useHomeInsuranceScroll();
  // Changing one answer for another does not scroll again, because the two questions stay answered
  // throughout.
  useOnOccupancyAndAreaTypeSelected(() => scrollToSection('plans'));
  const wording = { title: t('insurance.planDocuments.wording'), sectionId: InsuranceContentfulSectionIds.homeWording };

  return (
    <GroundPage title={t('insurance.home.productDetail.name')}>
      <ScrollView
        ref={scrollRef}
        contentContainerStyle={[styles.content, { paddingBottom: footer.height + Spacings.L }]}
      >
        <View ref={topRef} collapsable={false}>
          <ProductHero
            title={t('insurance.home.productDetail.title')}
            description={t('insurance.home.productDetail.description')}
            picture="questionHome"
          />
        </View>
        <TyphoonAlertNotice />
        <InsuranceProductHighlightCarousel items={highlights} textsKey={HOME_HIGHLIGHTS} />
        <InsuranceProductOverviewsModule items={overviews} />
        <View ref={questionsRef} collapsable={false}>
          <HomeInsuranceQuoteModule />
        </View>
        <View ref={plansRef} collapsable={false}>
          <HomeInsurancePlanCarousel />
        </View>
        <PlanDocumentModule productId={InsuranceProduct.HOME} documents={[wording]} />
        <InsuranceDisclaimerLink contentfulSectionId={InsuranceContentfulSectionIds.homeDisclaimer} />
      </ScrollView>
      <HomeInsuranceCtaFooter step="HomeInsuranceProductDetailScreen" onLayout={footer.onLayout} />
    </GroundPage>
  );
}

/**
 * The bottom padding is missing here because it depends on the measured footer and is added at
 * render.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingTop: Spacings.S, paddingHorizontal: Spacings.L },
});
