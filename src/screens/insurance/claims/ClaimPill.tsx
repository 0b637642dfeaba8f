import './texts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, type PillType } from '#/designKit/pill/Pill';
import { ClaimStatus } from '#/domain/insurance/insuranceEnums';

const PILLS = {
  SUBMITTED: ['submitted', 'PROGRESS'],
  ADDITIONAL_INFO_REQUIRED: ['additionalInfoRequired', 'NEGATIVE'],
  UNDER_REVIEW: ['underReview', 'PROGRESS'],
  CLOSED: ['declined', 'FAILED'],
  PAID: ['paid', 'FREQUENCY'],
  UNKNOWN: ['unknown', 'FAILED'],
} as const satisfies Record<ClaimStatus, readonly [string, PillType]>;

function useClaimsStatusPillboxMapping(status: ClaimStatus | null | undefined) {
  const t = useTranslation();
  if (status && !Object.hasOwn(PILLS, status)) return undefined;
  const [name, type] = PILLS[status ?? ClaimStatus.UNKNOWN];
  return { type, text: t(`insurance.claims.pillBox.${name}`) };
}

export function ClaimPill({ status }: { status: ClaimStatus | null | undefined }) {
  const pill = useClaimsStatusPillboxMapping(status);
  return pill ? <Pill {...pill} containerStyle={styles.pill} /> : null;
}

const styles = StyleSheet.create({ pill: { alignSelf: 'center' } });
