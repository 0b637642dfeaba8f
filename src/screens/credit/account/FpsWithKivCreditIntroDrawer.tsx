/*
 * Explains paying by FPS from the credit account in a drawer of two fixed lines, plus a third on
 * fees once the account's terms are known. The terms come from a query that waits for the drawer
 * to open, so the fee line can appear a moment after the others, and it stays away if the terms
 * cannot be read.
 */
import './texts';
import { Decimal } from 'decimal.js';
import type { InformationDrawerProps } from '#/components/informationDrawer/InformationDrawer';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { type FeatureLine, FeatureLines } from '#/domain/credit/account/FeatureLines';
import { useGetCreditAccountFpsUsageAndStatusQuery } from '#/domain/credit/credit.generated';

export function FpsWithKivCreditIntroDrawer({ modal }: Pick<InformationDrawerProps, 'modal'>) {
  const t = useTranslation();
  // Skipped while the drawer is hidden, so merely mounting it sends no request.
  const terms = useGetCreditAccountFpsUsageAndStatusQuery({ skip: !modal.isVisible }).data?.creditAccount
    ?.fpsUsageAndStatus;
  // The rate is a fraction: 0.07 becomes 7%. Decimal keeps it exact, where plain numbers would
  // give 7.000000000000001. Without a fixed fee the minimum is shown as zero.
  const fee = terms && {
    allowance: inHkd(terms.monthlyFreeOfChargeTransferLimit),
    rate: `${Decimal.mul(terms.chargeRate, 100)}%`,
    minimum: inHkd(terms.fixedFee ?? 0),
  };
  const lines: FeatureLine[] = [
    { icon: 'bankTransfer', title: t('lending.fpsIntro.pay.title'), text: t('lending.fpsIntro.pay.text') },
    { icon: 'statement', title: t('lending.fpsIntro.repay.title'), text: t('lending.fpsIntro.repay.text') },
  ];
  if (fee) {
    // Only the allowance text mentions the free monthly amount, so accounts without a threshold
    // get the shorter one.
    const text = t(terms.hasThreshold ? 'lending.fpsIntro.fee.allowance' : 'lending.fpsIntro.fee.text', fee);
    lines.push({ icon: 'feesCharges', title: t('lending.fpsIntro.fee.title'), text });
  }

  return (
    <ScrollViewDrawer isVisible={modal.isVisible} title={t('lending.checkAlso.fps.title')} onDismiss={modal.hide}>
      <FeatureLines lines={lines} />
      <Button mx="L" my="M" label={t('common.cta.gotIt')} onPress={modal.hide} />
    </ScrollViewDrawer>
  );
}
