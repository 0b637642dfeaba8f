/*
 * Asks for confirmation before a rule is updated or removed, with a preview of the rule when one
 * is given. The caller chooses the mode by passing `onUpdate` or `onRemove`, and the preview is
 * first turned into a tagged rule that `RuleItem` can draw.
 */
import '#/domain/payments/rules/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Spacings } from '#/designKit/theme/Spacings';
import { DEFAULT_HORIZONTAL_PADDING } from '#/designKit/theme/Theme';
import type { CreditPaymentRule, Rule, SavingRulePreview } from '#/domain/payments/rules/Rule';
import { RuleItem } from '#/domain/payments/rules/RuleItem';

/**
 * `ruleType` tells the two kinds of preview apart. It may be left out for a saving rule, but a
 * credit payment rule has to name it.
 */
type Preview =
  | { ruleType?: 'SavingRule'; savingRulePreview?: SavingRulePreview }
  | { ruleType: 'CreditPaymentRule'; savingRulePreview?: CreditPaymentRule };

type Props = Preview & {
  isVisible: boolean;
  isLoading?: boolean;
  title?: string;
  onClose: () => void;
  onUpdate?: () => void;
  onRemove?: () => void;
};

/**
 * Adds the `_ruleType` tag that the preview lacks. A preview without a `ruleType` becomes `{
 * ...preview, _ruleType: 'SavingRule' }`. The tag comes after the spread, so it wins over a field
 * of the same name.
 */
function toRule({ ruleType, savingRulePreview }: Preview): Rule | undefined {
  if (!savingRulePreview) return undefined;
  return ruleType === 'CreditPaymentRule'
    ? { ...savingRulePreview, _ruleType: ruleType }
    : { ...savingRulePreview, _ruleType: 'SavingRule' };
}

export function UpdateRemoveModal(props: Props) {
  const { isVisible, isLoading, title, onClose, onUpdate, onRemove } = props;
  const t = useTranslation();
  const rule = toRule(props);
  // `onUpdate` decides the title, the cancel label and the confirm action alike. If both callbacks
  // are passed, the modal acts as an update and `onRemove` is not called. A `title` from the
  // caller replaces only the title.
  const titleTS = onUpdate
    ? 'payment.payee.editContact.confirmUpdate.title'
    : 'payment.rules.fundsPull.remove.confirmation.title';

  return (
    <CustomMenuModal
      cancelLabel={t(onUpdate ? 'common.cta.cancel' : 'common.cta.keep')}
      isVisible={isVisible}
      isLoading={isLoading}
      title={title ?? t(titleTS)}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onUpdate ?? onRemove }}
      onClose={onClose}
      onBackButtonPress={onClose}
    >
      {rule && (
        <View style={styles.preview}>
          <RuleItem rule={rule} />
        </View>
      )}
    </CustomMenuModal>
  );
}

// The row brings the rest of the inset.
const styles = StyleSheet.create({ preview: { marginHorizontal: DEFAULT_HORIZONTAL_PADDING - Spacings.M } });
