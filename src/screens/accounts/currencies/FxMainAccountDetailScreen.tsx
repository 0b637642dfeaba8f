/*
 * Shows a customer's account in one currency, in one of two layouts picked by a feature flag. Both
 * layouts take their data from the same hook and spread its result into their frame, so a field
 * changed in the hook reaches both. The older layout adds a rate card as a child; the newer one
 * adds an interest pill after the account information and, where the currency has any, a section
 * of further offers.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import { AccountDetailFrame } from '#/domain/activities/accountPage/AccountDetailFrame';
import { useIsFxHubRevampEnabled } from '#/domain/fx/exchange/flags';
import { AccountDetailScreen } from '../detail/shell/AccountDetailScreen';
import { InterestPill } from './InterestPill';
import { MoreActionSection } from './MoreActionSection';
import { RateCard } from './RateCard';
import { useFxMainAccountDetailScreenV2AccountData } from './useFxMainAccountDetailScreenV2AccountData';
import { useFxMainAccountDetailScreenV2MoreActions } from './useFxMainAccountDetailScreenV2MoreActions';

type Props = { params: ParamsOf<'FxMainAccountDetail'> };

export function FxMainAccountDetailScreen({ route: { params } }: ScreenProps<'FxMainAccountDetail'>) {
  // The flag picks between two components instead of branching inside one, since they call
  // different hooks and React needs the same hooks in the same order on each render.
  return useIsFxHubRevampEnabled() ? (
    <FxMainAccountDetailScreenV2 params={params} />
  ) : (
    <FxMainAccountDetailScreenV1 params={params} />
  );
}

function FxMainAccountDetailScreenV1({ params }: Props) {
  const { currencyCode } = params;
  // Only this layout asks for the funds pull button, which the hook leaves off by default.
  const account = useFxMainAccountDetailScreenV2AccountData(params, { showFundsPull: true });
  // The card quotes a currency against HKD, so for HKD itself there is nothing to compare.
  return (
    <AccountDetailScreen {...account} rules={null}>
      {currencyCode !== CurrencyCode.HKD && <RateCard currency={currencyCode} />}
    </AccountDetailScreen>
  );
}

function FxMainAccountDetailScreenV2({ params }: Props) {
  // The interest figures are kept out of the spread, as the pill shows them here.
  const { interestRate, interestEarnedCurrentMonth, ...account } = useFxMainAccountDetailScreenV2AccountData(params);
  const moreActions = useFxMainAccountDetailScreenV2MoreActions(params.currencyCode);
  return (
    <AccountDetailFrame
      {...account}
      informationComponent={
        <>
          {account.informationComponent}
          <InterestPill
            currency={params.currencyCode}
            isLoading={account.isLoading}
            interestRate={interestRate}
            earnedAmount={interestEarnedCurrentMonth}
          />
        </>
      }
      actionButtonModuleButtonComponent={
        moreActions.moreButtonList.length > 0 && <MoreActionSection {...moreActions} />
      }
    />
  );
}
