import { useGetCustomerExperienceQuery } from '#/domain/content/banners/banners.generated';
import type { BannerParams } from '#/domain/content/banners/MarketingBanner';

/** The content entries that the bank has picked for this customer, with the values that make them personal. */
export function useCustomerExperience(types: readonly string[], skip: boolean) {
  const { data, loading, error } = useGetCustomerExperienceQuery({ skip });
  const experiences = (data?.customerExperience ?? []).filter(({ type }) => types.includes(type));
  const slugParamMap = new Map<string, BannerParams>(
    experiences.map(({ slug, params }) => [slug, Object.fromEntries(params.map(({ name, value }) => [name, value]))]),
  );
  return { experiences, experiencesSlugs: experiences.map(({ slug }) => slug), slugParamMap, loading, error };
}
