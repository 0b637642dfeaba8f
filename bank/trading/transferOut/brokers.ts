import type { InvestmentExchangeCountryCode } from '../../frame/schema.generated.ts';

type Broker = { id: string; name: string; participantNumber: string };

export const BROKERS: Record<InvestmentExchangeCountryCode, readonly Broker[]> = {
  HK: [
    { id: 'hk-1', name: 'Banyan Court Securities', participantNumber: 'B01732' },
    { id: 'hk-2', name: 'Dragonfly Brokerage', participantNumber: 'B01458' },
    { id: 'hk-3', name: 'Lion Terrace Capital', participantNumber: 'B02019' },
    { id: 'hk-4', name: 'Queen’s Steps Securities', participantNumber: 'B01276' },
    { id: 'hk-5', name: 'Whitecap Trading', participantNumber: 'B01903' },
  ],
  US: [
    { id: 'us-1', name: 'Birchgate Clearing', participantNumber: 'DTC 8314' },
    { id: 'us-2', name: 'Fourth Street Brokerage', participantNumber: 'DTC 8472' },
    { id: 'us-3', name: 'Lakeshore Investor Services', participantNumber: 'DTC 8056' },
    { id: 'us-4', name: 'Prairie Bell Securities', participantNumber: 'DTC 8629' },
    { id: 'us-5', name: 'Tern Island Markets', participantNumber: 'DTC 8195' },
  ],
};
