/*
 * Lists stops through the IPO screens, from the hub to an offer's detail, its prospectus and a
 * subscription. The state a stop shows is picked by its ipoId or customer, and steps carry it
 * further; where they end on another screen, `reaches` names that screen.
 */
import type { Tour } from '../Tour.ts';

const lanternBay = { ipoId: 'ipo-09327' };

/**
 * Offer ipo-09390 serves both the 'changeable' detail and the 'a change' subscription, so altering
 * that offer's data affects both stops.
 */
export const tour: Tour = [
  { route: 'InvestmentsIpoHub' },
  { route: 'InvestmentsIpoHub', name: 'applied', steps: [{ press: 'investments.ipo.group.applied' }] },
  {
    route: 'InvestmentsIpoHub',
    name: 'nothing applied for',
    customer: 'carmen',
    steps: [{ press: 'investments.ipo.group.applied' }],
  },
  { route: 'InvestmentsIpoDetail', params: { ipoId: 'ipo-09385' } },
  {
    route: 'InvestmentsIpoDetail',
    name: 'its prospectus',
    params: { ipoId: 'ipo-09372' },
    steps: [{ press: 'investments.ipo.detail.readProspectus' }],
    reaches: 'InvestmentsIpoProspectus',
  },
  { route: 'InvestmentsIpoDetail', name: 'allotted', params: { ipoId: 'ipo-09276' } },
  { route: 'InvestmentsIpoDetail', name: 'changeable', params: { ipoId: 'ipo-09390' } },
  {
    route: 'InvestmentsIPOSubscription',
    params: lanternBay,
    steps: [{ press: 'investments.ipo.subscription.preview' }, { see: 'investments.ipo.subscription.confirm.title' }],
  },
  { route: 'InvestmentsIPOSubscription', name: 'a change', params: { ipoId: 'ipo-09390' } },
  {
    route: 'InvestmentsIPOSubscription',
    name: 'sent',
    customer: 'carmen',
    params: { ipoId: '2026HKEX000000000500' },
    steps: [{ press: 'investments.ipo.subscription.preview' }, { press: 'common.cta.confirm' }],
    reaches: 'InvestmentsIPOSubscriptionSuccess',
  },
];
