/*
 * Shows an insurance payment or rebate with its plan, policy, account and reference.
 * useInsuranceActivityData starts from the common activity data, replaces the title and the info
 * rows, and InsuranceDetail passes the result to the shared view. The plan and policy values are
 * read from the record's custom fields, which may be absent.
 */
import '#/domain/activities/detail/texts';
import '#/domain/activities/records/texts';
import type { ActivityMovement } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ActivityData } from '#/domain/activities/detail/ActivityData';
import { useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import type { ActivityOf, RecordProps } from '#/domain/activities/records/ActivityRecord';
import { useDepositAccountName } from '#/domain/activities/records/accountNames';
import { getValueByKeyString } from '#/domain/activities/records/enrichment';
import { InsuranceCustomFields } from '#/domain/insurance/insuranceConstants';

/**
 * The Record type demands a title for each movement, so a new movement in the schema fails to
 * compile until it gets one.
 */
const TITLES: Record<ActivityMovement, TextKey> = {
  DEBIT: 'transactions.activityDetail.customField.premiumPayment',
  CREDIT: 'transactions.activityDetail.customField.insurance.premiumRebate',
  OWN_ACCOUNT_TRANSFER: 'transactions.activityDetail.general.defaultTitle',
};

export function useInsuranceActivityData(record: ActivityOf<'ActivityInsurance'>): ActivityData {
  const t = useTranslation();
  const optionalText = useOptionalText();
  const field = (key: string) => getValueByKeyString(record.customFields, key);
  const contentId = field(InsuranceCustomFields.BANCASSURANCE_BUY_PRODUCT_PLAN_NAME_CONTENTFUL_ID);
  // Takes the text before the first underscore: "PlanA_10_X" gives "PlanA". A value with no
  // underscore, or one that starts with it, gives undefined. This name is the fallback for when
  // the content id yields no text.
  const recordedName = /^([^_]+)_/.exec(field(InsuranceCustomFields.BANCASSURANCE_BUY_PRODUCT_PLAN_NAME) ?? '')?.[1];

  // The category is set to Insurance before the common data is derived, whatever the record says.
  // The spread must stay first, or it would overwrite the title and rows set below it.
  return {
    ...useCommonActivityData({ ...record, category: 'Insurance' }),
    headerTitle: t(TITLES[record.movement]),
    infoRows: [
      [
        { label: t('insurance.common.planName'), value: (contentId && optionalText(contentId)) || recordedName },
        { label: t('insurance.common.policyId'), value: field(InsuranceCustomFields.BANCASSURANCE_POLICY_ID) },
        {
          label: t('insurance.common.paymentMethod.label'),
          value: useDepositAccountName(record.currencyCode, record.account),
        },
        { label: t('transactions.activityDetail.customField.referenceNumber.label'), value: record.transactionId },
      ],
    ],
  };
}

export function InsuranceDetail({ data }: RecordProps<'ActivityInsurance'>) {
  return <ActivityView activityData={useInsuranceActivityData(data)} />;
}
