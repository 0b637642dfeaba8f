import '../../common/texts';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useTranslation } from '#/core/texts/useTranslation';
import { PlanDocumentModule } from '../../common/legal/PlanDocumentModule';

const { homeWording, travelWording, lifeWording } = InsuranceContentfulSectionIds;
const WORDINGS = { HOME: homeWording, TRAVEL: travelWording, LIFE: lifeWording };

export function PolicyWordingModule({ productId }: { productId: keyof typeof WORDINGS }) {
  const t = useTranslation();
  const wording = { title: t('insurance.planDocuments.wording'), sectionId: WORDINGS[productId] };
  return <PlanDocumentModule productId={productId} documents={[wording]} source="PolicyDetailsPage" />;
}
