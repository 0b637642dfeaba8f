/*
 * Maps the type of an add-on to its icon and translated name.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import './texts';

/**
 * Object and type share one name. The type is built from the keys, so each key must equal its
 * value.
 */
export const AddOnType = { BOOST: 'BOOST', COVERAGE: 'COVERAGE', INCLUDED: 'INCLUDED' } as const;
export type AddOnType = keyof typeof AddOnType;

/**
 * Takes any string, as the type comes from the server's data; callers must handle undefined.
 */
export function useGetAddOnTypeProps(addOnType: string): { icon: KivIconName; text?: string } | undefined {
  const t = useTranslation();
  if (addOnType === AddOnType.BOOST) return { icon: 'ChevronDoubleUp', text: t('insurance.travel.addOns.type.boost') };
  if (addOnType === AddOnType.COVERAGE) return { icon: 'add', text: t('insurance.travel.addOns.type.coverage') };
  return addOnType === AddOnType.INCLUDED ? { icon: 'add' } : undefined;
}
