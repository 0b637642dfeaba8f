/*
 * Finds readable names for the codes of a status, a sector or a subtype. The lookup uses the
 * current locale and the app strings in the store, so names follow a change of either.
 * `useOccupationStrings` applies it to one occupation.
 */
import { useCallback } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { findText } from '#/core/texts/getTranslation';
import { useLocale } from '#/core/texts/useLocale';
import type { StoredOccupation } from './occupationRules';

/**
 * These values are part of the text key, so a sector FINANCE is looked up as
 * `occupation.sector.FINANCE`. They also name the fields picked from `StoredOccupation`.
 */
export const OccupationStringType = { Status: 'status', Sector: 'sector', Subtype: 'subtype' } as const;
export type OccupationStringType = (typeof OccupationStringType)[keyof typeof OccupationStringType];

/** A code that nobody has named reads as itself. */
export function useOccupationTranslation() {
  const locale = useLocale();
  const appStrings = useTypedSelector((state) => state.app.appStrings);
  // Memoised because callers list it as a dependency, as the sector input does for its sorted
  // options.
  return useCallback(
    (kind: OccupationStringType, code: string) => findText(`occupation.${kind}.${code}`, locale, appStrings) ?? code,
    [locale, appStrings],
  );
}

export function useOccupationStrings({ status, sector, subtype }: Pick<StoredOccupation, OccupationStringType>) {
  const translate = useOccupationTranslation();
  // A missing or empty code gives null, which a caller can filter out.
  return {
    getStatusText: () => (status ? translate(OccupationStringType.Status, status) : null),
    getSectorText: () => (sector ? translate(OccupationStringType.Sector, sector) : null),
    getSubtypeText: () => (subtype ? translate(OccupationStringType.Subtype, subtype) : null),
  };
}
