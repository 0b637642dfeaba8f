import '#/domain/customer/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { OptionRow } from '#/components/drawerOptionsInput/OptionRow';
import { amountWithCurrency } from '#/components/numbers/money';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { CnpNotificationScope, GqlErrorCodes } from '#/core/graphql/schema.generated';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Markdown } from '#/designKit/markdown/Markdown';
import { useLastShown } from '#/designKit/modal/useLastShown';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useFont } from '#/designKit/typography/useFont';
import type { CnpChoice } from './cnpChoice';
import { CNPTransactionType, saveCnpChoice, THRESHOLDS } from './cnpChoice';
import { useDescribeScope } from './useDescribeScope';

const INFO_ICON_SIZE = 16;

type Props = {
  /** None closes the sheet. */
  tab: CNPTransactionType | undefined;
  onChangeTab: (tab: CNPTransactionType | undefined) => void;
  saved: CnpChoice;
  /** What the customer has chosen since they opened the sheet. */
  changes: Partial<CnpChoice>;
  onChange: (changes: Partial<CnpChoice>) => void;
};

export function CNPNotificationSettingModal({ tab, onChangeTab, saved, changes, onChange }: Props) {
  const t = useTranslation();
  const describeScope = useDescribeScope();
  const { submit, isSubmitting } = useSubmitOnce((chosen: Partial<CnpChoice>) =>
    repeatIfUnanswered(() => saveCnpChoice(chosen, saved.thresholdAmount)),
  );
  const choice = { ...saved, ...changes };
  const shownTab = useLastShown(tab !== undefined, tab) ?? CNPTransactionType.AUTHENTICATED;
  const field = shownTab === CNPTransactionType.AUTHENTICATED ? 'authenticated' : 'notAuthenticated';
  const close = () => onChangeTab(undefined);
  const save = () =>
    submit(changes).then(close, (error: unknown) => {
      // The customer's own choice would hide what stands now.
      if (errorCodeOf(error) === GqlErrorCodes.AnswersChanged) onChange({});
      throw error;
    });
  // "Only above 500" names its amount.
  const amountOf = (scope: CnpNotificationScope) =>
    scope === CnpNotificationScope.AboveThreshold && { thresholdAmount: choice.thresholdAmount };

  return (
    <ScrollViewDrawer
      isVisible={tab !== undefined}
      title={t('settings.appSettings.notification.cnp.title')}
      onDismiss={close}
      primaryBtn={{ label: t('settings.save'), isLoading: isSubmitting, onPress: save }}
    >
      <View style={styles.block}>
        <TransactionTypeTapToggle selectedKey={shownTab} onPressTap={onChangeTab} />
        <AuthenticatedTransactionInfo text={t(`settings.appSettings.notification.cnp.modal.${field}.info`)} />
      </View>
      <KeyItemHeader title={t('settings.appSettings.notification.cnp.modal.scope')} />
      {Object.values(CnpNotificationScope).map((scope) => (
        <OptionRow
          key={scope}
          title={describeScope(scope, choice.thresholdAmount)}
          isSelected={choice[field] === scope}
          onPress={() => onChange({ ...changes, [field]: scope, ...amountOf(scope) })}
        />
      ))}
      {choice[field] === CnpNotificationScope.AboveThreshold && (
        <>
          <KeyItemHeader title={t('settings.appSettings.notification.cnp.modal.threshold')} />
          {THRESHOLDS.map((thresholdAmount) => (
            <OptionRow
              key={thresholdAmount}
              title={amountWithCurrency(thresholdAmount, 'HKD')}
              isSelected={choice.thresholdAmount === thresholdAmount}
              onPress={() => onChange({ ...changes, thresholdAmount })}
            />
          ))}
        </>
      )}
    </ScrollViewDrawer>
  );
}

function TransactionTypeTapToggle(props: {
  selectedKey: CNPTransactionType;
  onPressTap: (key: CNPTransactionType) => void;
}) {
  const t = useTranslation();

  return (
    <TapToggle
      {...props}
      options={[
        {
          ...commonTabOptionConfig,
          key: CNPTransactionType.AUTHENTICATED,
          label: t('settings.appSettings.notification.cnp.modal.tab.authenticated'),
        },
        {
          ...commonTabOptionConfig,
          key: CNPTransactionType.NOT_AUTHENTICATED,
          label: t('settings.appSettings.notification.cnp.modal.tab.notAuthenticated'),
        },
      ]}
    />
  );
}

function AuthenticatedTransactionInfo({ text }: { text: string }) {
  const style = { body: useFont('Label2LightGrey700'), strong: useFont('Label2BoldGrey700') };

  return (
    <View style={styles.info}>
      <Icon name="errorCircle" size={INFO_ICON_SIZE} color={Colors.Supporting.grey700} />
      <View style={styles.fill}>
        <Markdown style={style} mergeStyle={false}>
          {text}
        </Markdown>
      </View>
    </View>
  );
}

function KeyItemHeader({ title }: { title: string }) {
  return (
    <View style={styles.header}>
      <Text type="Label2LightBlack" role="heading">
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingBottom: Spacings.M },
  info: {
    flexDirection: 'row',
    gap: Spacings.S,
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  fill: { flex: 1 },
  header: { paddingVertical: Spacings.S, paddingHorizontal: Spacings.L, backgroundColor: Colors.Supporting.grey100 },
});
