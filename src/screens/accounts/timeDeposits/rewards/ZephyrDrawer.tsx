/*
 * Shows a cabin toggle and, below it, the table of flights for that cabin and product. The chosen
 * cabin is state of its own, while the caller holds whether the drawer is open.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CABINS, type Cabin } from '#/domain/deposits/products/miles';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';
import { ZephyrFlightsTable } from './ZephyrFlightsTable';

type Props = { product: TimeDepositProductV5; isVisible: boolean; onDismiss: () => void };

export function ZephyrDrawer({ product, ...drawer }: Props) {
  const t = useTranslation();
  // Lasts as long as the component stays mounted, so a drawer that is closed and reopened through
  // isVisible keeps the last cabin.
  const [cabin, setCabin] = useState<Cabin>('economy');
  // The labels are looked up on each render. A cabin in CABINS needs a text whose key ends in the
  // same name, as "business" does.
  const cabins = CABINS.map((key) => ({
    ...commonTabOptionConfig,
    key,
    label: t(`accounts.timeDeposit.zephyr.cabin.${key}`),
  }));

  return (
    <ScrollViewDrawer
      {...drawer}
      title={t('accounts.timeDeposit.zephyr.drawer.title')}
      contentContainerStyle={styles.body}
    >
      <Text type="Label1LightGrey700">{t('accounts.timeDeposit.zephyr.drawer.description')}</Text>
      <TapToggle options={cabins} selectedKey={cabin} onPressTap={setCabin} />
      <ZephyrFlightsTable cabin={cabin} product={product} />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.M, paddingHorizontal: Spacings.L } });
