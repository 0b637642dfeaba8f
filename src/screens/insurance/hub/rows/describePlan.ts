/*
 * Names a policy's plan in the current language: life plans go through getLifePlanName and a
 * "{plan} plan" text, the rest through getPolicyListPlanName.
 */
import './texts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { getLifePlanName } from '../lifeCalculator/useLifePlanName';
import { getPolicyListPlanName } from './getPolicyListPlanName';

export const describePlan = ({ productId, planId }: { productId: string; planId: string }, t: TranslationFunction) =>
  productId === InsuranceProduct.LIFE
    ? t('insurance.policyList.life.plan', { plan: getLifePlanName(planId, t) })
    : getPolicyListPlanName(productId, planId, t);
