import '../texts';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import type { BrokersQuery } from '../transferOut.generated';

export type Broker = BrokersQuery['brokers'][number];

type Props = { drawer: Visibility; brokers: readonly Broker[]; selectedId: string; onSelect: (broker: Broker) => void };

export function BrokerInputSearchDrawer({ drawer, brokers, selectedId, onSelect }: Props) {
  const t = useTranslation();

  return (
    <OptionsDrawer
      title={t('investments.stockTransferFlow.brokerInputDetails.broker')}
      options={brokers.map((broker) => ({
        key: broker.id,
        title: broker.name,
        description: broker.participantNumber,
        broker,
      }))}
      selectedOption={{ key: selectedId }}
      onChange={({ broker }) => {
        onSelect(broker);
        drawer.hide();
      }}
      isVisible={drawer.isVisible}
      onDismiss={drawer.hide}
      showSearchBar
    />
  );
}
