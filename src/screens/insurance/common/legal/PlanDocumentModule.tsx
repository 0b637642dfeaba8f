import '../texts';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import {
  generalInsuranceTagging,
  InsuranceGeneralMoEnageEventNames,
  InsurancePersonalAccidentMoEnageEventNames,
  InsuranceTaggingsAttributeMap,
  MoengageProductIdToProdudctNameMap,
  personalAccidentTaggings,
} from '../insuranceTaggings';
import { openInsuranceDocument } from './openInsuranceDocument';

const { Flow, Product, Source } = EventTaggingAttributeName;
const Names = InsurancePersonalAccidentMoEnageEventNames;

type PlanDocument = { title: string; sectionId: string };

type Props = {
  showPromotionTermsAndConditions?: boolean;
  /** For another product than accident cover, with its `documents`. */
  productId?: InsuranceProduct;
  documents?: readonly PlanDocument[];
  flow?: 'NTB' | 'ETB';
  source?: 'ProductDetailsPage' | 'PolicyDetailsPage';
};

type Row = PlanDocument & {
  event?: typeof Names.VIEW_SCHEDULE_OF_BENEFITS_PACC | typeof Names.VIEW_POLICY_WORDING_PACC;
};

export function PlanDocumentModule({
  showPromotionTermsAndConditions = true,
  productId = InsuranceProduct.PERSONAL_ACCIDENT,
  documents,
  flow = 'ETB',
  source = 'ProductDetailsPage',
}: Props) {
  const t = useTranslation();
  const { accidentBenefits, accidentWording, accidentPromotion } = InsuranceContentfulSectionIds;
  const attributes = {
    [Flow]: InsuranceTaggingsAttributeMap[Flow][flow],
    [Product]: MoengageProductIdToProdudctNameMap[productId],
    [Source]: InsuranceTaggingsAttributeMap[Source][source],
  };
  const promotion = { title: t('insurance.planDocuments.promotion'), sectionId: accidentPromotion };
  const rows: readonly Row[] = documents ?? [
    {
      title: t('insurance.planDocuments.benefits'),
      sectionId: accidentBenefits,
      event: Names.VIEW_SCHEDULE_OF_BENEFITS_PACC,
    },
    { title: t('insurance.planDocuments.wording'), sectionId: accidentWording, event: Names.VIEW_POLICY_WORDING_PACC },
    ...(showPromotionTermsAndConditions ? [promotion] : []),
  ];

  function openDocument({ sectionId, event }: Row) {
    openInsuranceDocument(sectionId);
    if (event) Tagger.track(personalAccidentTaggings[event], attributes);
  }

  function openFaqs() {
    NavigationService.navigateWithParams(Routes.FaqFiltered, { primaryTags: [FaqMainTags.INSURANCE] });
    Tagger.track(generalInsuranceTagging[InsuranceGeneralMoEnageEventNames.VIEW_FAQ_GEIN], attributes);
  }

  const look = { titleDefaultFontType: 'Label1MediumBlack', containerStyle: styles.row } as const;
  return (
    <Module headerTitle={t('insurance.planDocuments.title')} moduleBodyStyle={styles.body}>
      {rows.map((row) => (
        <Fragment key={row.sectionId}>
          <ListItem {...look} leftIcon="file" title={row.title} onPress={() => openDocument(row)} />
          <Divider />
        </Fragment>
      ))}
      <ListItem {...look} leftIcon="help2" title={t('insurance.planDocuments.faq')} onPress={openFaqs} />
    </Module>
  );
}

const styles = StyleSheet.create({
  body: { paddingVertical: Spacings.XS },
  row: { marginHorizontal: 0, paddingHorizontal: 0 },
});
