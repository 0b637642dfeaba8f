import './texts';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { baseWrapperStyles } from '../blocks/discoverStyles';

export function DiscoverHomeV2Base({ children }: { children: ReactNode }) {
  const t = useTranslation();
  return (
    <View style={baseWrapperStyles.root}>
      <TopNavBar isTransparent={false} leftComponent={BackButtonProps} centerComponent={t('discover.home.title')} />
      {children}
    </View>
  );
}
