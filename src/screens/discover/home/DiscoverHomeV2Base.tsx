/*
 * Puts the Discover title bar with a back button above the children it is given. It fetches
 * nothing and holds no state, so the bar does not depend on the content having loaded.
 */
import './texts';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { baseWrapperStyles } from '#/components/campaignPage/discoverStyles';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

export function DiscoverHomeV2Base({ children }: { children: ReactNode }) {
  const t = useTranslation();
  return (
    <View style={baseWrapperStyles.root}>
      <TopNavBar isTransparent={false} leftComponent={BackButtonProps} centerComponent={t('discover.home.title')} />
      {children}
    </View>
  );
}
