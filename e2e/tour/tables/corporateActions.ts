import type { Tour } from '../Tour.ts';

const rights = { id: 'vca-00857-1', ric: '00857.HK', type: 'RIGHTS_ISSUE' } as const;

export const tour: Tour = [
  { route: 'InvestmentsVoluntaryCorporateActionsHub' },
  {
    route: 'InvestmentsVoluntaryCorporateActionsHub',
    name: 'history',
    steps: [{ press: 'investments.voluntaryCorporateActions.tab.history' }],
  },
  { route: 'InvestmentsVoluntaryCorporateActionsHub', name: 'nothing to choose', customer: 'carmen' },
  {
    route: 'InvestmentsVoluntaryCorporateActionsDetail',
    params: { id: 'vca-00005-2', ric: '00005.HK', type: 'TENDER_ISSUE' },
  },
  {
    route: 'InvestmentsVoluntaryCorporateActionsDetail',
    name: 'about a dividend',
    params: { id: 'vca-00016-3', ric: '00016.HK', type: 'CHOICE_DIVIDEND_ISSUE' },
    steps: [{ press: 'investments.voluntaryCorporateActions.details.aboutOffer' }, { see: 'common.cta.gotIt' }],
  },
  {
    route: 'InvestmentsVoluntaryCorporateActionsDetail',
    name: 'subscribed',
    params: rights,
    steps: [{ press: 'common.cta.confirm' }, { press: 'common.cta.confirm' }],
    reaches: 'InvestmentsVoluntaryCorporateActionsSubmissionSuccess',
  },
];
