import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KRVDrawerProps } from '#/designKit/drawer/KRVDrawer';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  InsuranceSingleTravelMoEnageEventNames,
  InsuranceTaggingsAttributeMap,
  travelInsuranceTagging,
} from '../../common/insuranceTaggings';
import { type DestinationCategoryEnum, moenageTravelCoverageMap } from '../region/TravelRegions';
import { DestinationListCollapsableGroup } from './DestinationListCollapsableGroup';
import './texts';

const { Coverage, Product } = EventTaggingAttributeName;

type Props = KRVDrawerProps & { defaultOpenSection: DestinationCategoryEnum };

export function DestinationInfoDrawer({ defaultOpenSection, ...drawer }: Props) {
  const t = useTranslation();
  const { isVisible } = drawer;

  useEffect(() => {
    if (!isVisible) return;
    Tagger.track(travelInsuranceTagging[InsuranceSingleTravelMoEnageEventNames.VIEW_DESTINATION_LIST_TRPG], {
      [Product]: InsuranceTaggingsAttributeMap[Product].TravelPickAndGo,
      [Coverage]: moenageTravelCoverageMap[defaultOpenSection],
    });
  }, [isVisible, defaultOpenSection]);

  return (
    <ScrollViewDrawer
      {...drawer}
      title={t('insurance.travel.destinationList.title')}
      contentContainerStyle={styles.body}
    >
      <Text type="Label1LightBlack" mb="S">
        {t('insurance.travel.destinationList.description')}
      </Text>
      <DestinationListCollapsableGroup defaultOpenSection={defaultOpenSection} />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L } });
