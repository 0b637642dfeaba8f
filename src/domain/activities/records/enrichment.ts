/*
 * Reads payment holidays and instalment promotions out of the key and value fields attached to a
 * record. Fields sit in typed enrichment groups or directly in customFields, and small lookup
 * functions find the group and then the value. Two hooks turn the values into pills, titles and
 * marks, with feature flags holding back some of the results.
 */
import './texts';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';

/**
 * Adds these names to the app's own list of customer flags by declaration merging, next to the
 * code that uses them.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    payment_holidays_for_balance_transfer: true;
    split_purchase_0_percent_screen: true;
    split_purchase_promo_free_instalment: true;
  }
}

type Fields = readonly { keyString: string; fieldValue: string }[];
type Enriched = { enrichment?: readonly { type: string; fields: Fields }[] | null; customFields?: Fields | null };

/**
 * The first field with the key wins. A missing list and a missing key both give undefined, so
 * callers need not check for the group first.
 */
export const getValueByKeyString = (fields: Fields | null | undefined, key: string) =>
  fields?.find(({ keyString }) => keyString === key)?.fieldValue;

const fieldsOf = ({ enrichment }: Enriched, groupType: string) =>
  enrichment?.find(({ type }) => type === groupType)?.fields;

const HOLIDAY_ACTIVITY_TYPES = ['REPAYMENT', 'FINAL_REPAYMENT', 'ONE_TIME_FEE'];

export function useBillPaymentPaymentHolidayActivities(record: Enriched) {
  const t = useTranslation();
  const isEnabled = useIsCustomerFeatureFlagEnabled('payment_holidays_for_balance_transfer');
  const holidayFields = fieldsOf(record, 'PAYMENT_HOLIDAY');
  // The custom fields are used when the group is missing, not when it is empty: an empty group
  // gives no eligibility and so no pill.
  const source = holidayFields ?? record.customFields;
  const eligibility = getValueByKeyString(source, 'PAYMENT_HOLIDAY_ELIGIBILITY');
  // Collects the values of all fields, whatever their keys. Fields of ON_HOLIDAY and REPAYMENT
  // give both texts, and the second is the one that matches HOLIDAY_ACTIVITY_TYPES.
  const activityTypes = source?.map(({ fieldValue }) => fieldValue);
  const isOnHoliday = eligibility === 'ON_HOLIDAY';
  const isPending = eligibility === 'PENDING_MOVEMENT';
  // Falls to the pending title even when there is no holiday at all; the pill below is then
  // undefined and the text goes unused.
  const text = t(
    isOnHoliday
      ? 'transactions.activityList.paymentHolidaysForbalanceTransfer.active.title'
      : 'transactions.activityList.paymentHolidaysForbalanceTransfer.pending.title',
  );

  // The flag affects the related mark and is passed on as it is, while the pill and the other
  // marks ignore it. isBillPaymentPaymentHoliday looks at the enrichment group alone, so custom
  // fields cannot set it.
  return {
    pill: isOnHoliday || isPending ? { text, type: PillType.FREQUENCY } : undefined,
    isBillPaymentOnPaymentHoliday: isOnHoliday,
    isBillPaymentPendingPaymentHoliday: isPending,
    billPaymentPaymentHolidaysActivityTypes: activityTypes,
    isPaymentHolidaysForBalanceTransferEnabled: isEnabled,
    isBillPaymentPaymentHoliday: Boolean(holidayFields?.length),
    isBillPaymentPaymentHolidaysRelatedActivity:
      isEnabled && HOLIDAY_ACTIVITY_TYPES.some((type) => activityTypes?.includes(type)),
  };
}

/**
 * The undefined in the type makes a lookup admit that a code may be unknown, which the general
 * title then covers.
 */
const PARTNER_PROMOTIONS: Record<string, TextKey | undefined> = {
  LUMEN_T1: 'transactions.activityList.cardTransactions.promotion.freeInstalment.lumen.t1',
  ZEPHYR_T1: 'transactions.activityList.cardTransactions.promotion.freeInstalment.zephyr.t1',
  CIRCUIT_T1: 'transactions.activityList.cardTransactions.promotion.freeInstalment.circuit.t1',
};

export function useSplitPurchasePromotionsOnActivities(record: Enriched) {
  const t = useTranslation();
  const showsTitle = useIsCustomerFeatureFlagEnabled('split_purchase_promo_free_instalment');
  const hasScreen = useIsCustomerFeatureFlagEnabled('split_purchase_0_percent_screen');
  // An empty code becomes undefined, so it yields neither a title nor an id.
  const code = getValueByKeyString(fieldsOf(record, 'LOAN'), 'LOAN_PROMOTION') || undefined;
  const title =
    code &&
    t(PARTNER_PROMOTIONS[code] ?? 'transactions.activityList.cardTransactions.promotion.freeInstalment.general');
  // The flags work apart: with ZEPHYR_T1 and the title flag alone, the Zephyr title is returned
  // and promotionId stays undefined.
  return { promotionTitle: showsTitle ? title : undefined, promotionId: hasScreen ? code : undefined };
}
