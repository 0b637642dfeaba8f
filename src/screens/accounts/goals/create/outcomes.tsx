import './texts';
import { StyleSheet, View } from 'react-native';
import { SuccessScreenModal } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplateModal } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { SorryScreen, SorryScreenModal } from '#/designKit/sorryScreen/SorryScreen';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MAX_GOALS } from '#/domain/accounts/accountRules';

type SummaryProps = {
  isVisible: boolean;
  name: string | undefined;
  hasSavingRule: boolean;
  onDepositMoney: () => void;
  onViewAccount: () => void;
};

export function SubAccountSummary({ isVisible, name, hasSavingRule, onDepositMoney, onViewAccount }: SummaryProps) {
  const t = useTranslation();
  return (
    <SuccessScreenModal
      isVisible={isVisible}
      image="createdGoal"
      title={t('accounts.create.success.title.new', { goalName: name })}
      subtitle={t('accounts.create.success.subtitle')}
      primaryBtn={{ label: t('accounts.edit.viewMyAccount.CTA'), onPress: onViewAccount }}
      footer={
        !hasSavingRule && (
          <Module moduleContainerStyle={styles.card} moduleBodyStyle={styles.footer}>
            <View style={styles.invitation}>
              <Text type="Label1LightBlack">{t('accounts.create.success.addMoney.text')}</Text>
            </View>
            <AddMoneyButton onPress={onDepositMoney} />
          </Module>
        )
      }
    />
  );
}

function AddMoneyButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.pill}>
      <Icon name="add" size={16} color={Colors.Primary.white} />
      <Text type="Label2BoldWhite">{t('common.addMoney.cta')}</Text>
    </PressableOpacity>
  );
}

export function GoalPending({ isVisible }: { isVisible: boolean }) {
  const t = useTranslation();
  return (
    <ConfirmationTemplateModal
      visible={isVisible}
      headerDisplay={{
        iconName: 'searchHistory',
        title: t('accounts.create.pending.title'),
        description: t('accounts.create.pending.description'),
      }}
      isFooterBlurred={false}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}

export function GoalCreationErrorModal({ isVisible }: { isVisible: boolean }) {
  const t = useTranslation();
  return (
    <SorryScreenModal
      isVisible={isVisible}
      title={t('accounts.create.error.title')}
      description={t('accounts.create.error.description')}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}

export function GoalLimitReached() {
  const t = useTranslation();
  return (
    <SorryScreen
      title={t('accounts.create.limit.title', { count: MAX_GOALS })}
      description={t('accounts.create.limit.description')}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: Spacings.L },
  footer: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  invitation: { flex: 1 },
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.SM,
    borderRadius: 16,
    backgroundColor: Colors.Primary.black,
  },
});
