/*
 * Translates between the journey's answers and the GraphQL types used for quotes. Three tables
 * pair answers with server values and serve both directions: a direct lookup when an input is
 * built, and a search when a server value is read back. The detailed quote input extends the fast
 * one, so both describe floor area, occupancy and plan alike. Entered addresses are also brought
 * into their stored shape here.
 */
import { joinAddress, parseStreetOrVillage } from '#/components/address/addressLines';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import type { Day } from '#/components/dates/hongKongTime';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import {
  HomeBuildingType,
  type HomeDetailQuoteInput,
  type HomeFastQuoteInput,
  HomeFloorArea,
  HomeOccupancyType,
} from '#/core/graphql/schema.generated';
import { type HomePlanId, InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { GQL_HOME_PLANS } from '../common/mapGQLHomePlan';
import { BuildingType, type HomeInsuranceAddress, OccupancyType, SaleableFloorArea } from './journey/homeAnswers';

/**
 * The Record type makes the compiler ask for an entry for each band. The server value carries the
 * band's upper bound, so 401 to 560 becomes Le560.
 */
const FLOOR_AREAS: Record<SaleableFloorArea, HomeFloorArea> = {
  SF_0_400: HomeFloorArea.Le400,
  SF_401_560: HomeFloorArea.Le560,
  SF_561_800: HomeFloorArea.Le800,
  SF_801_1200: HomeFloorArea.Le1200,
  SF_1201_1600: HomeFloorArea.Le1600,
  SF_1601_2000: HomeFloorArea.Le2000,
  SF_2001_2400: HomeFloorArea.Le2400,
};

const OCCUPANCIES: Record<OccupancyType, HomeOccupancyType> = {
  TENANT: HomeOccupancyType.Tenant,
  OWNER_OCCUPIED: HomeOccupancyType.OwnerOccupied,
  LANDLORD: HomeOccupancyType.Landlord,
};

const BUILDINGS: Record<BuildingType, HomeBuildingType> = {
  MULTI_STOREY: HomeBuildingType.MultiStorey,
  VILLAGE_HOUSE: HomeBuildingType.VillageHouse,
  SEMI_DETACHED: HomeBuildingType.SemiDetached,
};

/**
 * Builds a reverse lookup that returns the answer whose table entry equals the server value: Le800
 * gives SF_561_800. Null, missing or unknown values give null. Table values must stay distinct, or
 * the first match would hide the others.
 */
const readerOf =
  <Answer extends string>(answers: Record<Answer, Answer>, table: Record<Answer, string>) =>
  (serverValue: string | null | undefined): Answer | null =>
    Object.values<Answer>(answers).find((answer) => table[answer] === serverValue) ?? null;

export const mapGqlHomeFloorArea = readerOf(SaleableFloorArea, FLOOR_AREAS);
export const mapGqlHomeOccupancyType = readerOf(OccupancyType, OCCUPANCIES);
export const mapGqlHomeBuildingType = readerOf(BuildingType, BUILDINGS);

type FastAnswers = { saleableFloorArea: SaleableFloorArea; occupancyType: OccupancyType; planId: HomePlanId };

export function formatHomeInsuranceFastQuoteInput(answers: FastAnswers): HomeFastQuoteInput {
  return {
    floorArea: FLOOR_AREAS[answers.saleableFloorArea],
    occupancyType: OCCUPANCIES[answers.occupancyType],
    homePlan: GQL_HOME_PLANS[answers.planId],
  };
}

/**
 * Nothing here may be null and there is no same-address flag, so the caller has to supply a
 * correspondence address even when it equals the home's.
 */
type HomeAnswers = FastAnswers & {
  startDate: Day;
  endDate: Day;
  buildingType: BuildingType;
  homeInsuredAddress: HomeInsuranceAddress;
  correspondenceAddress: HomeInsuranceAddress;
};

export function formatHomeInsuranceDetailQuoteInput(answers: HomeAnswers): HomeDetailQuoteInput {
  return {
    ...formatHomeInsuranceFastQuoteInput(answers),
    usePromotion: true,
    productId: InsuranceProduct.HOME,
    clientAddress: answers.correspondenceAddress,
    insuredAddress: answers.homeInsuredAddress,
    effectiveDate: answers.startDate,
    expiryDate: answers.endDate,
    buildingType: BUILDINGS[answers.buildingType],
  };
}

export type EnteredAddress = Partial<
  Record<'unitNumber' | 'floorNumber' | 'buildingName' | 'streetNumber' | 'streetName' | 'district' | 'city', string>
>;

/**
 * Missing parts become empty strings rather than undefined, and lacksFloor depends on that when it
 * tests the floor. Null is returned just when there is no entered address at all.
 */
export function mapHomeInsuranceAddress(entered: EnteredAddress | null | undefined): HomeInsuranceAddress | null {
  if (!entered) return null;
  const street = parseStreetOrVillage({ streetNumber: entered.streetNumber, streetOrVillageName: entered.streetName });
  // Building and street share the address line; the other parts keep their own fields. Empty parts
  // are filtered out before joining.
  return {
    flat: entered.unitNumber ?? '',
    floor: entered.floorNumber ?? '',
    address: joinAddress([entered.buildingName, street].filter(isNonEmptyString)),
    district: entered.district ?? '',
    region: entered.city ?? '',
    countryCodeISO2: CountryIsoAlpha2Codes.HONG_KONG,
  };
}
