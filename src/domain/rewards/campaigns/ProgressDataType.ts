import type { Decimal } from 'decimal.js';
import type { ImageSourcePropType } from 'react-native';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export const ProgressDataTypeType = {
  TextOnly: 'TextOnly',
  Bar: 'Bar',
  KeyValueBar: 'KeyValueBar',
  Stamp: 'Stamp',
} as const;
export type ProgressDataTypeType = (typeof ProgressDataTypeType)[keyof typeof ProgressDataTypeType];

export const ProgressStatus = {
  Active: 'active',
  Enrolled: 'enrolled',
  Rolling: 'rolling basis',
  Completed: 'completed',
  Rewarded: 'rewarded',
  Expired: 'expired',
  Failed: 'failed',
} as const;
export type ProgressStatus = (typeof ProgressStatus)[keyof typeof ProgressStatus];

export const ProgressFilterOption = { Ongoing: 'ongoing', Completed: 'completed' } as const;
export type ProgressFilterOption = (typeof ProgressFilterOption)[keyof typeof ProgressFilterOption];

export const ProgressStatusToFilterOption: Record<ProgressStatus, ProgressFilterOption> = {
  [ProgressStatus.Active]: ProgressFilterOption.Ongoing,
  [ProgressStatus.Enrolled]: ProgressFilterOption.Ongoing,
  [ProgressStatus.Rolling]: ProgressFilterOption.Ongoing,
  [ProgressStatus.Completed]: ProgressFilterOption.Completed,
  [ProgressStatus.Rewarded]: ProgressFilterOption.Completed,
  [ProgressStatus.Expired]: ProgressFilterOption.Completed,
  [ProgressStatus.Failed]: ProgressFilterOption.Completed,
};

/** Nothing uses it yet. */
export const isOnGoing = (status: ProgressStatus) =>
  ProgressStatusToFilterOption[status] === ProgressFilterOption.Ongoing;

export const isDone = (status: ProgressStatus) =>
  status === ProgressStatus.Completed || status === ProgressStatus.Rewarded;

/** A text in the customer's language, or with another `type` the key of one. */
export interface TextKey {
  readonly type: string;
  readonly key: string;
  /** For the placeholders that the card fills in. */
  readonly values?: Readonly<Record<string, string>>;
}

export const STATIC_STRING = 'staticString';

export const staticText = (key: string, values?: TextKey['values']): TextKey => ({ type: STATIC_STRING, key, values });

export interface ProgressItemBase {
  readonly thumbnail: ImageSourcePropType;
  readonly title: TextKey;
  readonly subtitle?: TextKey;
  readonly bottomText?: TextKey;
  readonly status: ProgressStatus;
  readonly onPress?: () => void;
  readonly startDay?: string;
  readonly periodEndDate?: string;
  /** Shown as it is, in place of a count to `periodEndDate`. */
  readonly daysLeft?: number;
  readonly showDaysLeft: boolean;
  readonly campaignId: string;
  readonly tooltip?: { readonly icon?: KivIconName; readonly description: string };
  readonly extraData?: { readonly lastUpdatedOn?: string };
}

/** What one progress card shows. */
export type ProgressDataType = ProgressItemBase &
  (
    | { readonly type: typeof ProgressDataTypeType.TextOnly | typeof ProgressDataTypeType.KeyValueBar }
    | {
        readonly type: typeof ProgressDataTypeType.Bar;
        /** From 0 to 1. */
        readonly percentage: Decimal;
        readonly isBarRounded: boolean;
      }
    | {
        readonly type: typeof ProgressDataTypeType.Stamp;
        readonly rows: number;
        readonly columns: number;
        /** As the record has it. */
        readonly amount: unknown;
        /** Whether the last cell names the reward. */
        readonly lastAsText: boolean;
      }
  );
