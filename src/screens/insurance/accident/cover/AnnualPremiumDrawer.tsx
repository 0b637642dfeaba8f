/*
 * Shows the premium for this policy year, as given by the caller, and for the next one, worked out
 * from the monthly quote.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { InformationDrawer, type InformationDrawerProps } from '#/components/informationDrawer/InformationDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';

/**
 * Twelve monthly quotes, with null or undefined counted as 0. Decimal arithmetic keeps 19.9 × 12
 * at exactly 238.8.
 */
export const computeFullAnnualLevy = (quoteAmount: number | null | undefined) => Decimal.mul(quoteAmount ?? 0, 12);

type Props = Pick<InformationDrawerProps, 'modal'> & { annualPremiumAmount: number; quoteAmount?: number | null };

export function AnnualPremiumDrawer({ modal, annualPremiumAmount, quoteAmount }: Props) {
  const t = useTranslation();
  // `toFixed()` without a number of digits neither rounds nor pads, so 238.8 appears as 238.8.
  return (
    <InformationDrawer modal={modal} title={t('insurance.common.annualPremium')}>
      <Text type="Label1LightBlack" textAlign="center">
        {t('insurance.policyDetail.upcomingPremiumInformation', {
          thisYear: new Decimal(annualPremiumAmount).toFixed(),
          nextYear: computeFullAnnualLevy(quoteAmount).toFixed(),
        })}
      </Text>
    </InformationDrawer>
  );
}
