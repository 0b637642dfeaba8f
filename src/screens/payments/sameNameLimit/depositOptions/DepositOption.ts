import type { ReactNode } from 'react';
import type { ImageType } from '#/assets/images/imageTable';
import type { ButtonRecord } from '#/designKit/button/types';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export const MCVTransferOrigin = { HongKong: 'HKG', China: 'CHN' } as const;
export type MCVTransferOrigin = (typeof MCVTransferOrigin)[keyof typeof MCVTransferOrigin];

export const MCVAdditionalLimitOption = { AUM: 'AUM', TD: 'TD' } as const;
export type MCVAdditionalLimitOption = keyof typeof MCVAdditionalLimitOption;

export type DepositStep = { title: string; description?: string; children?: ReactNode };

export type DepositOptionHeader = { title: string; subtitle: string } & (
  | { icon: { name: KivIconName; gradient: GradientColors }; image?: undefined }
  | { image: ImageType; icon?: undefined }
);

/** One way of bringing money in. */
export type DepositOption = { header: DepositOptionHeader; stepperItems: DepositStep[]; primaryBtn: ButtonRecord };
