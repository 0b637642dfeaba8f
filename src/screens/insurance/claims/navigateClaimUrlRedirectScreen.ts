import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import {
  generalInsuranceTagging,
  InsuranceGeneralMoEnageEventNames,
  InsuranceTaggingsAttributeMap,
} from '../common/insuranceTaggings';
import { getPolicyAttributes } from '../policies/getPolicyAttributes';

const { Source, PolicyNumber } = EventTaggingAttributeName;

type Options = { source: 'PolicyDetailsPage' | 'ClaimsList'; productId: string; planId?: string };

export function navigateClaimUrlRedirectScreen(policyId: string, { source, productId, planId }: Options): void {
  NavigationService.navigateWithParams(Routes.InsuranceRedirectClaimUrlScreen, { policyId, productId, planId });
  Tagger.track(generalInsuranceTagging[InsuranceGeneralMoEnageEventNames.INITIATE_CLAIM_GEIN], {
    ...getPolicyAttributes(productId, planId),
    [Source]: InsuranceTaggingsAttributeMap[Source][source],
    [PolicyNumber]: policyId,
  });
}
