import '#/domain/activities/detail/texts';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import type { TranslationFunction } from '#/core/texts/useTranslation';

export const UnifiedActivityCustomField = {
  ZephyrMembershipNumber: 'ZEPHYR_MEMBERSHIP_NUMBER',
  ZephyrMemberGivenName: 'ZEPHYR_MEMBER_GIVEN_NAME',
  ZephyrMemberFamilyName: 'ZEPHYR_MEMBER_FAMILY_NAME',
  ZephyrRewardType: 'ZEPHYR_REWARD_TYPE',
  ZephyrRemark: 'ZEPHYR_REMARK',
} as const;

const FEE_POSTINGS = ['MIS_TRANSFER_FEE', 'FEE_CHARGES'];
const REWARD_TYPES = ['SPENDING', 'TIME_DEPOSIT', 'CAMPAIGN'] as const;
/** Every refusal that a remittance can meet, also one that was scheduled. */
const KNOWN_ERRORS = [
  'DETAILS_UNCONFIRMED',
  'ERR_PAY_001',
  'ERR_PAY_101',
  'ERR_PAY_102',
  'ERR_PAY_107',
  'ERR_REMIT_001',
  'ERR_REMIT_003',
  'ERR_REMIT_004',
] as const;

export function getErrorDescription(code: string, t: TranslationFunction): string {
  const known = KNOWN_ERRORS.find((each) => each === code);
  if (known) return t(`transactions.activityDetail.error.${known}.label`);
  Logger.warn(
    `Missing translation in getErrorDescription: ${code}`,
    {},
    { squad: Squad.PFM, journey: Journey.TRANSACTION_DETAILS },
  );
  return t('transactions.activityDetail.error.UNKNOWN.label');
}

type Unified = {
  transactionId?: string | null;
  customFields?: readonly { keyString: string; fieldValue: string }[] | null;
  errors?: readonly { code: string }[] | null;
};

export function getUnifiedModelInfoRows({ transactionId, customFields, errors }: Unified, t: TranslationFunction) {
  const fields = new Map(customFields?.map(({ keyString, fieldValue }) => [keyString, fieldValue]));
  const read = (name: keyof typeof UnifiedActivityCustomField) => fields.get(UnifiedActivityCustomField[name]);
  const [givenName, familyName, remark] = [
    read('ZephyrMemberGivenName'),
    read('ZephyrMemberFamilyName'),
    read('ZephyrRemark'),
  ];
  const rewardType = REWARD_TYPES.find((type) => type === read('ZephyrRewardType'));

  const rows = [
    ['zephyrMembershipNumber', read('ZephyrMembershipNumber')],
    ['zephyrName', givenName && familyName && `${givenName}  ${familyName}`],
    [
      'zephyrRewardType',
      rewardType
        ? t(`transactions.activityDetail.customField.zephyrRewardType.${rewardType}`)
        : read('ZephyrRewardType'),
    ],
    [
      'zephyrRemark',
      remark === 'SCRATCH_CARD' ? t('transactions.activityDetail.customField.zephyrRemark.scratchCard') : remark,
    ],
    ['referenceNumber', FEE_POSTINGS.includes(fields.get('TRANSACTION_TYPE') ?? '') ? undefined : transactionId],
    ['unsuccessfulReason', errors?.map(({ code }) => getErrorDescription(code, t)).join('\n')],
  ] as const;
  return rows.flatMap(([name, value]) =>
    value ? { label: t(`transactions.activityDetail.customField.${name}.label`), value } : [],
  );
}
