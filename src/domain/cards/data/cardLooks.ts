import type { ImageType } from '#/assets/images/imageTable';
import { ProductRef } from '#/core/graphql/schema.generated';

const CARD_FACES: Record<string, ImageType | undefined> = {
  [ProductRef.MetalCardV2]: 'kivCardMetalV2',
  [ProductRef.MetalCard]: 'kivCardBackgroundMetal',
  [ProductRef.PlasticCard]: 'kivCardBackground',
};

export const getCardFace = (product: ProductRef): ImageType | undefined => CARD_FACES[product];

export const isMetalCard = (product: ProductRef | undefined): boolean =>
  product === ProductRef.MetalCard || product === ProductRef.MetalCardV2;

export const formatCardNumber = (pan: string): string => pan.replace(/(\d{4})(?=\d)/g, '$1 ');

export const maskAccountNumber = (accountNumber: string): string => accountNumber.replace(/.(?=.{4})/g, '*');
