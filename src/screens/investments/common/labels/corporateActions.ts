/*
 * Finds the title, description and pill for a voluntary corporate action in a list. The title
 * depends on the action's type, the other two on its status. The imports without names matter:
 * they bring in the modules of the texts that the keys below refer to.
 */
import '#/domain/investments/texts';
import {
  InvestmentVoluntaryCorporateActionStatus as Status,
  InvestmentVoluntaryCorporateActionType as Type,
} from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import '#/domain/investments/corporateActions/texts';

type CorporateActionPill = { text: string; type: 'PROGRESS' | 'FAILED' };

const TITLES: Partial<Record<Type, TextKey>> = {
  [Type.ChoiceDividendIssue]: 'transactions.activityList.investmentChoiceDividendIssue.title',
  [Type.RightsIssue]: 'transactions.activityList.investmentRightsIssue.title',
  [Type.TenderIssue]: 'transactions.activityList.investmentTenderOffer.title',
};

/**
 * PendingSettlement and Expired are not listed, because they have a pill. Asking for their
 * description logs a warning and gives the text for unknown.
 */
const DESCRIPTIONS: Partial<Record<Status, TextKey>> = {
  [Status.PendingChoiceSelection]:
    'investments.voluntaryCorporateActions.active.listItem.description.pendingChoiceSelection',
  [Status.Open]: 'investments.voluntaryCorporateActions.active.listItem.description.open',
  [Status.PendingCustodian]: 'investments.voluntaryCorporateActions.active.listItem.description.pendingCustodian',
  [Status.Success]: 'investments.voluntaryCorporateActions.active.listItem.description.success',
  [Status.Rejected]: 'investments.voluntaryCorporateActions.active.listItem.description.rejected',
};

export function getVoluntaryCorporateActionListItemTitle(
  ric: string,
  type: Type,
  t: TranslationFunction,
): string | undefined {
  const key = TITLES[type];
  // The ticker is the formatted title, so KELP.OQ appears as KELP.US. A type without a title gives
  // undefined, and no text is looked up.
  return key && t(key, { ticker: formatStockTitle(ric) });
}

export function getVoluntaryCorporateActionListItemDescription(status: Status, t: TranslationFunction): string {
  const key = DESCRIPTIONS[status];
  if (key) return t(key);
  // A status that is not in the table must not break the list, so it is logged for the squad and a
  // neutral text is shown.
  Logger.warn(
    `unrecognized VoluntaryCorporateActionStatus for VoluntaryCorporateActionListItemDescription: ${status}`,
    {},
    { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_VOLUNTARY_CORPORATE_ACTIONS },
  );
  return t('investments.unknown');
}

export function getVoluntaryCorporateActionListItemPill(
  status: Status,
  t: TranslationFunction,
): CorporateActionPill | undefined {
  if (status === Status.PendingSettlement)
    return { text: t('investments.voluntaryCorporateActions.status.pendingSettlement'), type: 'PROGRESS' };
  if (status === Status.Expired)
    return { text: t('investments.voluntaryCorporateActions.status.expired'), type: 'FAILED' };
  // Any other status has no pill, and the caller has to allow for that.
  return undefined;
}
