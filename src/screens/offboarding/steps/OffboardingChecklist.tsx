import '../texts';
import { StyleSheet, View } from 'react-native';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { ActivityStatus, type OffboardingDestination, OffboardingSection } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { navigateToLocList } from '#/domain/credit/navigation/borrowingNavigation';
import type { RequirementFragment } from '../offboarding.generated';

const MARK_SIZE = 18;

const UNFINISHED = [
  ActivityStatus.Pending,
  ActivityStatus.Processing,
  ActivityStatus.InTransit,
  ActivityStatus.OpenOrder,
];

const OPEN: Record<OffboardingDestination, () => void> = {
  ACCOUNTS: () => NavigationService.navigateWithParams(Routes.AccountHome),
  ACTIVITIES: () => NavigationService.navigateWithParams(Routes.ActivitiesTabScreen, { statuses: UNFINISHED }),
  CREDIT: () => NavigationService.navigateWithParams(Routes.CreditAccountHomeV2),
  LOANS: navigateToLocList,
  INVESTMENTS: () => NavigationService.navigateWithParams(Routes.InvestmentsStack),
  INSURANCE: () => NavigationService.navigateWithParams(Routes.InsuranceHub),
  SCRATCH_CARDS: () => NavigationService.navigateWithParams(Routes.DiscoverScratchCardsScreen),
  MILES: () => NavigationService.navigateWithParams(Routes.ZephyrEntry),
  PAYMENT_RULES: () => NavigationService.navigateWithParams(Routes.PaymentRules),
};

export function OffboardingChecklist({ items }: { items: readonly RequirementFragment[] }) {
  const t = useTranslation();

  return Object.values(OffboardingSection).map((section) => {
    const rows = items.filter((item) => item.section === section);
    if (rows.length === 0) return null;
    return (
      <SettingsCard key={section} title={t(`offboarding.requirements.${section}`)}>
        {rows.map((item) => (
          <Row key={item.key} item={item} />
        ))}
      </SettingsCard>
    );
  });
}

function Row({ item: { section, title, advice, destination, isDone } }: { item: RequirementFragment }) {
  const t = useTranslation();
  const open = isDone ? undefined : OPEN[destination];

  return (
    <ListItem onPress={open} rightIcon={open && 'chevronForward'} containerStyle={styles.row}>
      {section === OffboardingSection.BeforeYouGo ? (
        <Icon name="exclamation" size={MARK_SIZE} color={Colors.Supporting.grey700} />
      ) : (
        <View
          accessible={!open}
          role="img"
          aria-label={t(isDone ? 'offboarding.requirements.done' : 'offboarding.requirements.open')}
          style={[styles.mark, isDone && styles.done]}
        >
          {isDone && <Icon name="tickBold" size={Spacings.SM} color={Colors.Primary.white} />}
        </View>
      )}
      <View style={styles.texts}>
        <Text type={isDone ? 'Label1LightGrey700' : 'Label1MediumBlack'}>{title}</Text>
        {!isDone && <Text type="Label2LightGrey700">{advice}</Text>}
      </View>
    </ListItem>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: Spacings.M },
  mark: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARK_SIZE / 2,
    borderWidth: 2,
    borderColor: Colors.Supporting.grey300,
  },
  done: { borderWidth: 0, backgroundColor: Colors.Primary.brand },
  texts: { flex: 1, marginLeft: Spacings.SM },
});
