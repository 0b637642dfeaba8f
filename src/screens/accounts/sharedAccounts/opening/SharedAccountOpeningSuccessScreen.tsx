/*
 * Confirms that a shared account has been opened, reading it from the route params rather than
 * fetching it again. The stakeholders fill the body of the template, and a card for sharing a
 * message is added below when at least one of them is external. The done button and the back
 * handler both leave through the same function.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getSharedAccountStakeholdersName } from '../model/names';
import type { StakeholderFragment } from '../sharedAccounts.generated';
import { useSharedAccountSharing } from '../useSharedAccountSharing';

export function SharedAccountOpeningSuccessScreen({ route }: ScreenProps<'SharedAccountOpeningSuccess'>) {
  const { name, stakeholders } = route.params.sharedAccount;
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  // Without this, back would be left to the navigator and could lead into the steps of an opening
  // that is already complete.
  useBackHandler({ backHandler: leaveFlow });

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('accounts.sharedAccount.opening.success.title', { name }),
        description: t('accounts.sharedAccount.opening.success.description'),
      }}
      belowCard={stakeholders.some(({ isExternal }) => isExternal) && <SharingLinkBox accountNickname={name} />}
      primaryBtn={{ label: t('common.cta.done'), onPress: leaveFlow }}
    >
      <StakeholdersList stakeholders={stakeholders} />
    </ConfirmationTemplate>
  );
}

function StakeholdersList({ stakeholders }: { stakeholders: readonly StakeholderFragment[] }) {
  const t = useTranslation();
  // The list is copied because sort works in place and the array belongs to the route params.
  // Number turns false into 0 and true into 1, so stakeholders who are not external come first.
  // The sort is stable: external A, customer B, external C, customer D becomes B, D, A, C.
  const customersFirst = [...stakeholders].sort((a, b) => Number(a.isExternal) - Number(b.isExternal));
  return (
    <View style={styles.list}>
      {customersFirst.map((stakeholder) => (
        <View key={stakeholder.id} style={styles.row}>
          <View style={styles.column}>
            <Text type="Label1LightBlack" textAlign="right" numberOfLines={1}>
              {getSharedAccountStakeholdersName(stakeholder)}
            </Text>
          </View>
          <View style={styles.column}>
            <Pill
              type={stakeholder.isExternal ? PillType.PROGRESS : PillType.NEW}
              text={t(`accounts.sharedAccount.opening.success.pillar.${stakeholder.isExternal ? 'ntb' : 'etb'}`)}
              containerStyle={styles.pill}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * A component of its own, so the hook that prepares the message runs only when an external
 * stakeholder makes the card appear.
 */
function SharingLinkBox({ accountNickname }: { accountNickname: string }) {
  const t = useTranslation();
  const { onPressShare } = useSharedAccountSharing(accountNickname);
  return (
    <Card disableShadow px="M" py="M">
      <View style={styles.row}>
        <View style={styles.column}>
          <Text type="Label2LightBlack">{t('accounts.sharedAccount.opening.success.ntbReminder.title')}</Text>
        </View>
        <Button
          type="secondary"
          size="SM"
          label={t('accounts.sharedAccount.opening.success.ntbReminder.btn')}
          onPress={onPressShare}
        />
      </View>
    </Card>
  );
}

/**
 * Two columns with flex 1 split a row into equal halves, so right-aligned names and left-aligned
 * pills meet along one middle line however long a name is. In the sharing card the single column
 * takes the width the button leaves.
 */
const styles = StyleSheet.create({
  list: { gap: Spacings.S, marginTop: Spacings.SM, marginBottom: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  column: { flex: 1 },
  // The kinds of pill have different heights, and here one stands below the other.
  pill: { alignSelf: 'flex-start', paddingVertical: Spacings.XS - 1, borderRadius: 11 },
});
