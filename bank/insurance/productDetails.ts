import { labelled } from '../base/reference/addresses.ts';
import type { HomeBuildingType, HomeFloorArea, HomeOccupancyType, TravelRegion } from '../frame/schema.generated.ts';
import type { AddOn } from './travel/addOns.ts';

export interface InsuredTraveller {
  fullName: string;
  dateOfBirth: string;
  idType: 'HKID' | 'PASSPORT';
  idNumber: string;
}

export interface InsuredAddress {
  flat?: string | null;
  floor?: string | null;
  address: string;
  district: string;
  region: string;
  countryCodeISO2: string;
}

const plain = (part: string | null | undefined) =>
  (part ?? '')
    .replace(/['’‘]/g, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
    .toUpperCase();

/** The same however case, spaces, commas and apostrophes of one address are typed. */
export const homeOf = ({ flat, floor, address, district }: InsuredAddress) =>
  [labelled('Flat', flat), floor, address, district].map(plain).join('|');

/** What a policy of each product records besides what all have. */
interface ProductDetails {
  PERSONAL_ACCIDENT: { sumInsured: string };
  TRAVEL: {
    region: TravelRegion;
    insuredPersons: InsuredTraveller[];
    addOns: AddOn[];
    /** Promised by a promotion, and not yet paid. */
    milesDue?: number;
  };
  HOME: {
    floorArea: HomeFloorArea;
    occupancyType: HomeOccupancyType;
    buildingType: HomeBuildingType;
    insuredAddress: InsuredAddress;
    clientAddress: InsuredAddress;
  };
  LIFE: { sumInsured: string; isSmoker: boolean };
}

export type ProductId = keyof ProductDetails;

export type ProductCover = { [Id in ProductId]: { productId: Id; details: ProductDetails[Id] } }[ProductId];
