/*
 * Turns a customer's list of policies, which may hold null entries, into counts and display orders
 * for the insurance card. getCoveredProducts joins the other helpers: it takes the counts from the
 * active policies, then uses creation dates and the fixed product order to arrange them. Sorting
 * works on filtered copies, so the caller's arrays keep their order.
 */
import {
  filterActivePolicies,
  getInsuranceProductListItemConfig,
  type PolicyWithStatus,
  toInsuranceProduct,
} from '#/domain/insurance/insuranceConstants';
import { InsuranceProductType } from '#/domain/insurance/insuranceEnums';

export type CardPolicy =
  (NonNullable<PolicyWithStatus> & { productId?: string | null; creationDate?: string | null }) | null | undefined;

export const getNumberOfActivePolicies = (policies: readonly CardPolicy[]): number =>
  policies.filter(filterActivePolicies).length;

export function getActivePolicySummary(policies: readonly CardPolicy[]) {
  const active = policies.filter(filterActivePolicies);
  const byProduct: Record<string, number> = {};
  for (const policy of active) {
    const product = policy?.productId;
    // An active policy without a product id still counts in the total. Two Travel policies and one
    // without an id give a count of 2 but a total of 3.
    if (product) byProduct[product] = (byProduct[product] ?? 0) + 1;
  }
  return { byProduct, total: active.length };
}

/** Life cover has no place among them. */
export const getProductOrder = (): readonly InsuranceProductType[] => [
  InsuranceProductType.Travel,
  InsuranceProductType.PersonalAccident,
  InsuranceProductType.Home,
];

/**
 * The -Infinity puts undated policies last. Subtracting two of them would give NaN, which is why
 * the sort below tests for equal times first.
 */
const timeOf = (policy: CardPolicy) => (policy?.creationDate ? Date.parse(policy.creationDate) : -Infinity);

/** The newest first, undated ones last. */
export const sortPoliciesByCreationDate = <Policy extends CardPolicy>(policies: readonly Policy[]) =>
  policies
    .filter((policy) => policy !== null && policy !== undefined)
    .sort((a, b) => (timeOf(a) === timeOf(b) ? 0 : timeOf(b) - timeOf(a)));

/** The products that are in force, in the order for display. One without a place follows, the newest first. */
export function getCoveredProducts(policies: readonly CardPolicy[]) {
  const { byProduct } = getActivePolicySummary(policies);
  const order = getProductOrder();
  const placeOf = (product: string) => {
    const place = order.indexOf(getInsuranceProductListItemConfig(product).productType);
    // indexOf gives -1 for a type outside the order, which would sort it first. The length, 3,
    // puts it behind the listed ones.
    return place < 0 ? order.length : place;
  };
  // A Set keeps the first place of a repeated value, so each product stands where its newest
  // policy does. Inactive policies take part too, and products without an active one drop out at
  // the count filter. The final sort is stable, so this order survives between products of equal
  // place.
  const newestFirst = new Set(
    sortPoliciesByCreationDate(policies).map(({ productId }) => toInsuranceProduct(productId)),
  );
  return [...newestFirst]
    .filter((product) => product !== undefined)
    .flatMap((product) => ({ product, count: byProduct[product] ?? 0 }))
    .filter(({ count }) => count > 0)
    .sort((a, b) => placeOf(a.product) - placeOf(b.product));
}
