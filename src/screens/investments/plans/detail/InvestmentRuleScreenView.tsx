import './texts';
import '../list/texts';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { StackedTooltips, type TooltipConfig } from '#/components/tutorialTooltip/StackedTooltips';
import { AccountType, InvestmentRuleProductType, InvestmentRuleStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { IconLabelButton } from '#/designKit/iconButton/IconLabelButton';
import { FONT_VALUE } from '#/designKit/keyValueField/keyValueFieldStyles';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useFont } from '#/designKit/typography/useFont';
import { ACTIVITY_CARD_MAX_COUNT, ActivityListCardComponent } from '#/domain/activities/list/ActivityListCard';
import { useActivities } from '#/domain/activities/list/useActivities';
import { type InvestmentRule, isSingleOrder } from '../list/investmentRules';
import { RULE_ICONS } from '../list/ruleIcons';
import { useInvestmentBasketNameProductCodeMap } from '../list/useInvestmentBasketNameProductCodeMap';
import { useInvestmentRuleProductName } from '../list/useInvestmentRuleProductName';
import { CancellationModal } from './CancellationModal';
import { DisabledActionsInfoModal } from './DisabledActionsInfoModal';
import { FundProductDefaultIcon } from './FundProductDefaultIcon';
import { getInvestmentRuleActivityFilter } from './getInvestmentRuleActivityFilter';
import { useRuleCancellation } from './useRuleCancellation';
import { useRuleFacts } from './useRuleFacts';

export type RuleContainerProps = { investmentRule: InvestmentRule };

type Props = RuleContainerProps & {
  tooltips?: readonly TooltipConfig[];
  areHintsLoading?: boolean;
  isEditButtonDisabled?: boolean;
  /** What a change needs has not been read. */
  isEditUnready?: boolean;
  onRequestEdit: () => void;
  /** Is given the rows one by one; the second names the product. */
  deriveInfoItems?: (...items: KeyValueItemType[]) => KeyValueItemType[];
  /** Under the plan's facts. */
  children?: ReactNode;
};

export function InvestmentRuleScreenView({
  investmentRule: rule,
  tooltips = [],
  areHintsLoading = false,
  isEditButtonDisabled = false,
  isEditUnready = false,
  onRequestEdit,
  deriveInfoItems = (...items) => items,
  children,
}: Props) {
  const t = useTranslation();
  const cancellation = useRuleCancellation(rule.id);
  const disabledInfo = useIsVisible();
  const isOfBasket = rule.productType === InvestmentRuleProductType.Basket;
  const baskets = useInvestmentBasketNameProductCodeMap(isOfBasket ? [rule.productCode] : []);
  const name = useInvestmentRuleProductName(
    rule.productType,
    rule.productCode,
    (_, productCode) => baskets.basketNameByProductCode[productCode],
  );
  const once = isSingleOrder(rule) ? '.oneTime' : '';
  const isActive = rule.status === InvestmentRuleStatus.Active;
  const isNameLoading = baskets.isLoading && isOfBasket;
  const headingHeight = useFont('H2BoldBlack').lineHeight;
  const valueHeight = useFont(FONT_VALUE).lineHeight;
  const nameOrPlaceholder = isNameLoading ? (
    <RectangleLoadingSkeleton width={120} height={valueHeight} borderRadius="m" />
  ) : (
    name
  );
  const items = deriveInfoItems(...useRuleFacts(rule, nameOrPlaceholder));
  // The hints stand above the plan's facts and orders, and would push them away from a finger.
  const isWaitingForHints = useBriefWait(isActive && areHintsLoading, FOR_TWO_ANSWERS);

  const filter = getInvestmentRuleActivityFilter(rule.productType, rule.id);
  const activities = useActivities({
    filter,
    maxCount: ACTIVITY_CARD_MAX_COUNT,
    isShowingPendingActivities: true,
    skip: !filter,
  });

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.upper}>
          {rule.productType === InvestmentRuleProductType.FundExclusive ? (
            <FundProductDefaultIcon size="MD" />
          ) : (
            <IconCircle
              icon={RULE_ICONS[rule.productType] ?? 'investments'}
              size={32}
              padding={12}
              color={Colors.Primary.brand}
              backgroundColor={Colors.Supporting.selection}
            />
          )}
          {isNameLoading ? (
            <RectangleLoadingSkeleton width={160} height={headingHeight} borderRadius="m" />
          ) : (
            <Text type="H2BoldBlack" role="heading" textAlign="center">
              {name}
            </Text>
          )}
          {isActive && (
            <View style={styles.actions}>
              <IconLabelButton
                icon="edit"
                label={t('investments.recurringRule.detail.edit')}
                disabled={isEditButtonDisabled || isEditUnready}
                onPress={onRequestEdit}
              />
              <IconLabelButton
                icon="trash"
                label={t(`investments.recurringRule.detail.cancel${once}`)}
                onPress={cancellation.question.show}
              />
            </View>
          )}
          {isActive && isEditButtonDisabled && (
            <TextLink
              type="Label1MediumBrand"
              text={t('investments.recurringRule.disabledActions.link')}
              onPress={disabledInfo.show}
            />
          )}
        </View>
        {isActive && <StackedTooltips>{tooltips}</StackedTooltips>}
        <View style={[styles.lower, isWaitingForHints && styles.waiting]}>
          <Card disableShadow py="S">
            <KeyValueItems keyValues={items} />
          </Card>
          {children}
          {filter && (
            <ActivityListCardComponent
              useActivitiesData={activities}
              filter={filter}
              onPressNavigation={() => NavigationService.push(Routes.ActivitiesTabScreen, filter)}
              accountType={AccountType.Casa}
              emptyStateComponent={
                <Text type="Label1LightGrey700" textAlign="center" my="M">
                  {t('investments.recurringRule.detail.noActivities')}
                </Text>
              }
            />
          )}
        </View>
      </ScrollView>

      <CancellationModal
        isVisible={cancellation.question.isVisible}
        title={t(`investments.recurringRule.cancelModal.title${once}`)}
        items={items}
        isLoading={cancellation.isSubmitting}
        onConfirm={() => void cancellation.confirm()}
        closeModal={cancellation.question.hide}
      >
        <Text type="Label2LightGrey700" mx="L" mt="S">
          {t(`investments.recurringRule.cancelModal.note${once}`)}
        </Text>
      </CancellationModal>
      <DisabledActionsInfoModal
        drawer={disabledInfo}
        title={t(`investments.recurringRule.disabledActions.title${once}`)}
        header={t('investments.recurringRule.disabledActions.header')}
        description={t(`investments.recurringRule.disabledActions.description${once}`)}
      />
      {cancellation.errorAlert}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.L, padding: Spacings.L, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  upper: { alignItems: 'center', gap: Spacings.M },
  lower: { gap: Spacings.L },
  waiting: { display: 'none' },
  actions: { flexDirection: 'row', gap: Spacings.XXL },
});
