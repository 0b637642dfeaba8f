/*
 * The first page of the travel insurance journey, where dates, region, number of travelers and
 * plan are chosen. Each of the first three modules gets its props from a hook of its own, and the
 * screen connects those hooks to the two overlays at the bottom: a drawer about destinations and
 * an alert about removing a traveler. It holds little state itself, only the drawer's visibility
 * and which section it opens at.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { InsuranceDisclaimerLink } from '../common/legal/InsuranceDisclaimerLink';
import { PlanDocumentModule } from '../common/legal/PlanDocumentModule';
import { TyphoonAlertNotice } from '../common/notices/InsuranceServiceNotice';
import { ProductHero } from '../common/productPage/ProductHero';
import { NumberOfTravelersModule } from './counters/NumberOfTravelersModule';
import { useNumberOfTravelersModuleProps } from './counters/useNumberOfTravelersModuleProps';
import { DateRangeSelectModule } from './dates/DateRangeSelectModule';
import { useDateRangeSelectModuleProps } from './dates/useDateRangeSelectModuleProps';
import { DestinationInfoDrawer } from './destinations/DestinationInfoDrawer';
import { PlanSelectModuleTravel } from './plans/PlanSelectModuleTravel';
import { RegionSelectModule } from './region/RegionSelectModule';
import { DestinationCategoryEnum } from './region/TravelRegions';
import { useRegionSelectModuleProps } from './region/useRegionSelectModuleProps';
import { TravelStepPage } from './steps/TravelStepPage';
import { RemoveTravelerAlert, useTravelerRemoval } from './travelers/RemoveTravelerAlert';
import '../common/texts';
import './texts';

export function TravelInsuranceProductDetailScreen() {
  const t = useTranslation();
  // One removal object serves two places: its remove function goes to the traveler counter and its
  // alertProps to the alert. A second call to the hook would risk a counter that asks and an alert
  // that never hears of it.
  const removal = useTravelerRemoval();
  const destinations = useIsVisible();
  // A starting value only, since the region callback below sets the section before it shows the
  // drawer.
  const [section, setSection] = useState<DestinationCategoryEnum>(DestinationCategoryEnum.ASIA);

  const dateProps = useDateRangeSelectModuleProps();
  const travelersProps = useNumberOfTravelersModuleProps(removal.remove);
  // React batches both updates, so the drawer becomes visible with the right section already set.
  // Asking about a region other than Asia, for example, never shows the drawer at Asia first.
  const regionProps = useRegionSelectModuleProps((asked) => {
    setSection(asked);
    destinations.show();
  });
  // The document list of the module below, with a single entry: a translated title and the id of
  // the section that holds the policy wording.
  const wording = {
    title: t('insurance.planDocuments.wording'),
    sectionId: InsuranceContentfulSectionIds.travelWording,
  };

  return (
    <TravelStepPage step="TravelInsuranceProductDetailScreen">
      <ProductHero
        title={t('insurance.travel.productDetail.title')}
        description={t('insurance.travel.productDetail.description')}
        picture="noticeOverseas"
      />
      <TyphoonAlertNotice />
      <DateRangeSelectModule {...dateProps} />
      <RegionSelectModule {...regionProps} />
      <NumberOfTravelersModule {...travelersProps} />
      <PlanSelectModuleTravel />
      <PlanDocumentModule productId={InsuranceProduct.TRAVEL} documents={[wording]} />
      <View>
        <InsuranceDisclaimerLink contentfulSectionId={InsuranceContentfulSectionIds.travelDisclaimer} />
        <DestinationInfoDrawer
          isVisible={destinations.isVisible}
          onDismiss={destinations.hide}
          defaultOpenSection={section}
        />
        <RemoveTravelerAlert {...removal.alertProps} />
      </View>
    </TravelStepPage>
  );
}
