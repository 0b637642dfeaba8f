/*
 * Draws a bill merchant's icon by turning its category code into an activity category and passing
 * that on to ActivityIcon, together with the merchant's logo id.
 */
import type { ComponentProps } from 'react';
import { convertStringToActivityCategory } from '#/domain/activities/records/activityCategories';
import { ActivityIcon } from '#/domain/activities/rows/ActivityIcon';
import type { BillMerchant } from './merchantTerms';

type Props = Pick<ComponentProps<typeof ActivityIcon>, 'size'> & { merchant: BillMerchant };

export function MerchantIcon({ merchant, size }: Props) {
  const categoryId = convertStringToActivityCategory(merchant.kivCategoryCode);
  return <ActivityIcon categoryId={categoryId} merchantLogoId={merchant.merchantLogoId} size={size} />;
}
