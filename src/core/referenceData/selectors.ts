/*
 * Derives look-ups from the stored lists: cities by province, occupation statuses by id and
 * subtypes by sector. They are memoised, so a result is reused while its inputs stay the same.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '#/core/state/types';
import { chinaProvincesSelector, selectArgument } from './referenceDataSlice';

/**
 * A missing or unknown key gives an empty list.
 */
export const chinaCitiesSelector = createSelector(
  [chinaProvincesSelector, selectArgument<string | null | undefined>],
  (provinces, provinceKey) => provinces.find(({ key }) => key === provinceKey)?.cities ?? [],
);

/**
 * If two statuses shared an id, the later one would win.
 */
export const occupationStatusMapSelector = createSelector(
  [(state: RootState) => state.referenceData.occupationStatuses],
  (statuses) => Object.fromEntries(statuses.map((status) => [status.id, status])),
);

/** A sector without subtypes has no entry. */
export const occupationSectorToSubtypesMapSelector = createSelector(
  [(state: RootState) => state.referenceData.occupationSectors],
  (sectors) =>
    Object.fromEntries(
      sectors.filter(({ subtypes }) => subtypes.length > 0).map(({ sectorCode, subtypes }) => [sectorCode, subtypes]),
    ),
);
