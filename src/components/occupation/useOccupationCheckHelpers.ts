/*
 * Answers which further details a status or a sector calls for, using the reference data in the
 * store. Questions about a status go through `getRequirement` for the given country, and the one
 * about subtypes depends on the sector alone.
 */
import { useIsGlobalFeatureFlagEnabled } from '#/core/flags/useIsGlobalFeatureFlagEnabled';
import { OccupationField } from '#/core/graphql/schema.generated';
import { occupationSectorToSubtypesMapSelector, occupationStatusMapSelector } from '#/core/referenceData/selectors';
import { useTypedSelector } from '#/core/state/hooks';
import { getRequirement } from './occupationRules';

type Code = string | null | undefined;

export function useOccupationCheckHelpers(idIssuingCountry: string) {
  const occupationStatuses = useTypedSelector(occupationStatusMapSelector);
  const subtypes = useTypedSelector(occupationSectorToSubtypesMapSelector);
  const asksSourceOfIncome = useIsGlobalFeatureFlagEnabled('customer_mcv_c_rating');
  const requirementOf = (occupationStatusKey: Code) =>
    getRequirement({ occupationStatusKey, idIssuingCountry, occupationStatuses });

  return {
    // An unknown status gives false, as does any status before the list has arrived.
    checkIfSectorIsRequired: (status: Code) =>
      requirementOf(status)?.fieldsRequired.includes(OccupationField.OccupationSector) ?? false,
    checkIsSubtypeIsRequired: (sector: Code) => Boolean(sector && subtypes[sector]),
    // The feature flag and the status's requirement must both say yes.
    checkIfSourceOfIncomeIsRequired: (status: Code) =>
      asksSourceOfIncome && requirementOf(status)?.sourceOfIncomeRequired.required === true,
  };
}
