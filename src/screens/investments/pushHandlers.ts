import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

export const openActivityOfPush: PushHandler = ({ data }, { open }) => {
  if (data?.activityId) open(Routes.ActivityDetail, { activityId: data.activityId });
};

export const openIpoOfPush: PushHandler = ({ data }, { open }) => {
  if (data?.ipoId) open(Routes.InvestmentsIpoDetail, { ipoId: data.ipoId });
};

export const openPlanOfPush: PushHandler = ({ data }, { open }) => {
  if (data?.id) open(Routes.InvestmentRule, { id: data.id });
};

export const openCorporateActions: PushHandler = (_, { open }) => open(Routes.InvestmentsVoluntaryCorporateActionsHub);

export const openFeeTiers: PushHandler = (_, { open }) => open(Routes.InvestmentsTierPricing);

export const openInvestments: PushHandler = (_, { open }) => open(Routes.InvestmentsStack);
