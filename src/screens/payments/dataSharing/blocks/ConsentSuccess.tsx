/*
 * Lays out a closing page: the confirmation, the other party's logo and name, then what was shared
 * and the dates. The done button and the back handler both run `onDone`, so the customer leaves by
 * the same route either way.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import type { PermissionCode } from '#/core/graphql/schema.generated';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { IADSBankLogo } from './IADSBankLogo';
import { IADSDatesList } from './IADSDatesList';
import { IADSTitleDetailsCell } from './IADSTitleDetailsCell';

type Props = {
  title: string;
  description: string;
  logoId: string;
  name: string;
  /**
   * While undefined, the permissions cell is left out. An empty array counts as read, so the cell
   * then appears with empty details.
   */
  permissions?: readonly PermissionCode[];
  /**
   * Passed on even while undefined, so `IADSDatesList` has to accept a missing date.
   */
  expiryDate?: string;
  onDone: () => void;
};

/** The end of either road. The consent's facts join the page once they have been read. */
export function ConsentSuccess({ title, description, logoId, name, permissions, expiryDate, onDone }: Props) {
  const t = useTranslation();
  useBackHandler({ backHandler: onDone });
  // Permission titles are joined with line breaks, so two codes become two lines of one cell, in
  // the order given.
  return (
    <ConfirmationTemplate
      headerDisplay={{ title, description, iconName: 'tickBold' }}
      primaryBtn={{ label: t('common.cta.done'), onPress: onDone }}
    >
      <View style={styles.party}>
        <IADSBankLogo clientId={logoId} type="success" />
        <View style={styles.name}>
          <Text type="H4BoldBlack">{name}</Text>
        </View>
      </View>
      {permissions && (
        <IADSTitleDetailsCell
          title={t('common.iads.permissions.shared')}
          details={permissions.map((code) => t(`common.iads.permission.${code}.title`)).join('\n')}
        />
      )}
      <IADSDatesList expiryDate={expiryDate} />
    </ConfirmationTemplate>
  );
}

/**
 * `flex: 1` gives the name the width left beside the logo, so a long one wraps inside the row.
 */
const styles = StyleSheet.create({
  party: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, marginBottom: Spacings.S },
  name: { flex: 1 },
});
