/*
 * Lays out the first version of the accident product page: the head, the plans, the documents and
 * the disclaimer, with a continue button in the footer. It holds no purchase state, as the screen
 * passes in both the plans and the state of the button.
 */
import '../texts';
import '../../common/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { InsuranceDisclaimerLink } from '../../common/legal/InsuranceDisclaimerLink';
import { PlanDocumentModule } from '../../common/legal/PlanDocumentModule';
import { InsuranceCtaFooter } from '../../common/productPage/InsuranceCtaFooter';
import { ProductDetailsLayout } from '../../common/productPage/ProductDetailsLayout';
import { AccidentProductHead } from '../AccidentProductHead';
import { type PlanModuleProps, ProductDetailFeatureFlaggedModule } from './ProductDetailFeatureFlaggedModule';

/**
 * The three submit props are taken out and the rest is spread, so a prop added to
 * `PlanModuleProps` reaches the plan module without a change here.
 */
export function EtbProductDetailsViewContent({
  onSubmit,
  canSubmit,
  isSubmitting,
  ...plans
}: PlanModuleProps & { onSubmit: () => void; canSubmit: boolean; isSubmitting: boolean }) {
  const t = useTranslation();
  // The footer reports its size through `onLayout`, and the layout receives the height to allow
  // for it.
  const footer = useComponentLayout();

  return (
    <>
      <ProductDetailsLayout title={t('insurance.personalAccident.name')} footerHeight={footer.height}>
        <AccidentProductHead />
        <ProductDetailFeatureFlaggedModule {...plans} />
        <PlanDocumentModule showPromotionTermsAndConditions={false} />
        <InsuranceDisclaimerLink />
      </ProductDetailsLayout>
      <InsuranceCtaFooter
        onLayout={footer.onLayout}
        primaryBtn={{
          label: t('insurance.productDetail.continue'),
          isDisabled: !canSubmit,
          isLoading: isSubmitting,
          onPress: onSubmit,
        }}
      />
    </>
  );
}
