/*
 * Wraps its children in a tooltip that explains total assets. The button and the dismissal share
 * one callback, and that callback must lead the caller to pass isVisible as false, since no state
 * is kept here. The spacer follows whether or not the tooltip is visible, so the distance to what
 * comes below stays the same.
 */
import './texts';
import type { ReactNode } from 'react';
import { Tooltip } from '#/components/spotlight/Tooltip';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Spacer } from '#/designKit/divider/Spacer';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { isVisible: boolean; hideTooltip: () => void; children: ReactNode };

export function TotalAssetsTooltip({ isVisible, hideTooltip, children }: Props) {
  const t = useTranslation();

  return (
    <>
      <Tooltip
        isVisible={isVisible}
        title={t('accounts.general.liveBalance.totalAsset.tooltip.title')}
        description={t('accounts.general.liveBalance.totalAsset.tooltip.description')}
        primaryButton={{ label: t('accounts.general.liveBalance.totalAsset.tooltip.btn'), onPress: hideTooltip }}
        onDismiss={hideTooltip}
        backgroundColor={Colors.Primary.white}
        borderRadius={Spacings.L}
        bottomModal
      >
        {children}
      </Tooltip>
      <Spacer size={Spacings.XXS} />
    </>
  );
}
