/*
 * Adapts the accident plans to the shared plan select module by adding the translated headings and
 * turning each amount into an item. Selection and the footer action pass straight through to the
 * caller.
 */
import '../../plans/texts';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PlanSelectModule, type PlanSelectModuleProps } from '../../plans/select/PlanSelectModule';
import { type PlanAmount, setPlanSelectItemPropsPersonalAccident } from './setPlanSelectItemPropsPersonalAccident';

type Props = Pick<
  PlanSelectModuleProps,
  'selectedQuote' | 'setSelectedQuote' | 'onFooterButtonPress' | 'isDisabled'
> & {
  /**
   * The items keep this order; an undefined price still gives an item.
   */
  planAmounts: readonly PlanAmount[];
  /**
   * Feeds each item's status, and through it the recommended mark and footer.
   */
  currentPlan?: string;
};

export function PlanSelectModulePersonalAccident({ planAmounts, currentPlan, ...rest }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  return (
    <PlanSelectModule
      {...rest}
      title={t('insurance.planSelectModule.title')}
      subtitle={t('insurance.planSelectModule.subtitle')}
      footerButtonText={t('insurance.planSelectModule.footerButton')}
      planSelectItems={planAmounts.map((amount) =>
        setPlanSelectItemPropsPersonalAccident(amount, t, locale, currentPlan),
      )}
    />
  );
}
