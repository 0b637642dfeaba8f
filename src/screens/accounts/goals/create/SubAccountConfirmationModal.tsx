import './texts';
import '../../rules/sweep/texts';
import '../target/texts';
import { Image, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatSavingSimulatorGoalDate } from '#/components/dates/screenFormatters';
import { InfoRow } from '#/components/infoRow/InfoRow';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackgroundPattern } from '#/domain/accounts/avatar/BackgroundPattern';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import { RuleItem } from '#/domain/payments/rules/RuleItem';
import type { SubAccountParams } from './subAccountParams';

const AVATAR_SIZE = 72;

type Props = {
  isVisible: boolean;
  isLoading: boolean;
  subAccountParams: SubAccountParams;
  /** The rule's source; the main account when left out. */
  fromAccount?: NamedAccount;
  onConfirmPress: () => void;
  onDismiss: () => void;
};

export function SubAccountConfirmationModal({
  isVisible,
  isLoading,
  subAccountParams,
  fromAccount = { __typename: 'MainAccount' },
  onConfirmPress,
  onDismiss,
}: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const {
    name = '',
    currency,
    backgroundPattern,
    avatar,
    targetAmount,
    goalEndDate,
    recurringSweep,
  } = subAccountParams;
  const none = t('accounts.create.confirm.none');

  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={isVisible}
      isLoading={isLoading}
      aria-label={t('accounts.create.title')}
      primaryBtn={{ label: t('accounts.create.confirm.cta'), onPress: onConfirmPress }}
      onClose={onDismiss}
    >
      <View style={styles.body}>
        <View style={styles.avatar}>
          {avatar ? (
            <Image aria-hidden source={{ uri: avatar.uri }} style={StyleSheet.absoluteFill} />
          ) : (
            <BackgroundPattern type={convertStringToBackgroundPatternType(backgroundPattern)} />
          )}
        </View>
        <Text type="H3BoldBlack" role="heading" textAlign="center" my="S">
          {name}
        </Text>
        <InfoRow
          label={t('accounts.create.goal.amount')}
          value={targetAmount ? amountWithCurrency(targetAmount, currency) : none}
        />
        <InfoRow
          label={t('accounts.create.goal.date')}
          value={goalEndDate ? formatSavingSimulatorGoalDate(goalEndDate, dates) : none}
        />
        {recurringSweep && (
          <View style={styles.rule}>
            <RuleItem
              rule={{
                ...recurringSweep,
                _ruleType: 'SavingRule',
                currency,
                fromAccount,
                toAccount: { __typename: 'SubAccount', name },
                nextRunDate: recurringSweep.startDate,
              }}
              note={
                recurringSweep.endDate &&
                t('accounts.savingRule.until', {
                  date: dates.getLocalisedFormat('dayMonthYear', recurringSweep.endDate),
                })
              }
            />
          </View>
        )}
      </View>
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: Spacings.L, paddingTop: Spacings.L },
  avatar: {
    alignSelf: 'center',
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
    overflow: 'hidden',
  },
  rule: { marginVertical: Spacings.S, borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Supporting.grey100 },
});
