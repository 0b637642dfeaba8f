import { findBuilding } from '../base/reference/addresses.ts';
import type { Customer } from './customer.ts';

/** Only a building from the bank's list is known to be a hotel or a hall of residence. */
export function livesInLodging({ residentialAddress }: Customer): boolean {
  const id = residentialAddress?.buildingId;
  return findBuilding(id, []) !== undefined && !findBuilding(id, ['EXCLUDE_NON_PERMANENT']);
}
