/*
 * Shows the plans side by side in a bottom sheet, with a markdown table under a row of select
 * buttons. The sheet needs its table as a string, so a caller takes it from `useComparisonTable`
 * and leaves the sheet out when that gives undefined. A button press hides the sheet and then
 * hands the plan to the caller.
 */
import '../../plans/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { type Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import { isValidMarkdownTable } from '../../plans/compare/isValidMarkdownTable';
import { PlanCompareBottomSheet } from '../../plans/compare/PlanCompareBottomSheet';
import { PlanSelectButtonUi, type PlanSelectButtonUiProps } from '../../plans/compare/PlanSelectButtonUi';
import { getPlanState } from '../../plans/getPlanState';
import { getPlanSelectModuleStyle } from '../../plans/planColours';
import { usePlanSelectContentMapping } from '../../plans/usePlanSelectContentMapping';
import type { PlanAmount } from './setPlanSelectItemPropsPersonalAccident';

type ButtonProps = Pick<PlanSelectButtonUiProps, 'title' | 'subtitle' | 'value' | 'onPress'> & {
  status: PlanSelectState;
};

/**
 * One status drives the disabled flag, the button text and the gradient, so they can't disagree.
 * The text comes from a hook, which has to run on each render whatever the status.
 */
export function PlanSelectButtonPersonalAccident({ status, ...rest }: ButtonProps) {
  return (
    <PlanSelectButtonUi
      isDisabled={status !== PlanSelectState.AVAILABLE}
      buttonText={usePlanSelectContentMapping(status)}
      amountGradientColour={getPlanSelectModuleStyle({ status }).amountGradientColour}
      {...rest}
    />
  );
}

type GroupProps = { currentPlan?: string; plans: readonly PlanAmount[]; onSelect: (plan: Plan) => void };

/**
 * Returns a bare array keyed by tier, so a tier may appear only once in `plans`.
 */
export function PersonalAccidentButtonGroup({ currentPlan, plans, onSelect }: GroupProps) {
  const t = useTranslation();
  return plans.map(({ tier, price }) => (
    <PlanSelectButtonPersonalAccident
      key={tier}
      status={getPlanState(tier, currentPlan)}
      title={t(`insurance.plans.tier.${TIER_NAMES[tier]}`)}
      subtitle={amountWithCurrency(price, CurrencyCode.HKD)}
      value={tier}
      onPress={onSelect}
    />
  ));
}

/** Nothing when the editors have published no table. */
export function useComparisonTable(): string | undefined {
  // Matching `\r\n` as a pair turns it into one line break, not two: "a\r\nb\rc" becomes
  // "a\nb\nc". The check and the sheet both get this normalised text.
  const text = useOptionalText()('insurance.personalAccident.planCompare.table').replace(/\r\n?/g, '\n');
  return isValidMarkdownTable(text) ? text : undefined;
}

/**
 * `onSelect` is taken out of `group`, so the buttons receive `choose` and can't bypass the closing
 * step.
 */
export function AccidentPlanComparison({
  modal,
  table,
  onSelect,
  ...group
}: GroupProps & { modal: Visibility; table: string }) {
  const t = useTranslation();

  function choose(plan: Plan) {
    modal.hide();
    onSelect(plan);
  }

  return (
    <PlanCompareBottomSheet
      isVisible={modal.isVisible}
      title={t('insurance.planSelectModule.footerButton')}
      onDismiss={modal.hide}
      markdownString={table}
      topSection={<PersonalAccidentButtonGroup {...group} onSelect={choose} />}
    />
  );
}
