import '../texts';
import { TapToggle as CapsuleToggle, commonTabOptionConfig } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';

const { black, white } = Colors.Primary;
const iconColors = { activeColor: white, inActiveColor: black };

type Props = { selectedTab: string; onPressTab: (tab: string) => void };

export function TapToggle({ selectedTab, onPressTab }: Props) {
  const t = useTranslation();
  return (
    <CapsuleToggle
      options={[
        {
          ...commonTabOptionConfig,
          key: 'holdings',
          label: t('investments.hub.home.tab.holdings'),
          rightIcon: { name: 'governmentTransfer', ...iconColors },
        },
        {
          ...commonTabOptionConfig,
          key: 'watchlist',
          label: t('investments.hub.home.tab.watchlist'),
          rightIcon: { name: 'star', ...iconColors },
        },
      ]}
      selectedKey={selectedTab}
      onPressTap={onPressTab}
    />
  );
}
