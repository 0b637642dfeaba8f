import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { getImage } from '#/designKit/theme/getImage';
import { Theme } from '#/designKit/theme/Theme';
import { KORVEL_BANK_NAME } from '../payees/banks/bankCodes';
import { CopyDetailRow } from './CopyDetailRow';
import { useMainAccountDetailQuery } from './mainAccountDetail.generated';

/** Of the whole card, so that its placeholder moves nothing below it. */
const HEIGHT = 489;

export function KivAccountCard() {
  const t = useTranslation();
  const { data: customer, isLoading, refetch } = useQueryState(useMainAccountDetailQuery(), (data) => data.customer);
  const account = customer?.mainAccount;
  if (!account) {
    return isLoading ? (
      <RectangleLoadingSkeleton width="100%" height={HEIGHT} borderRadius="xl" />
    ) : (
      <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
    );
  }

  return (
    <Card disableShadow borderColor={Colors.Supporting.grey200} pb={48}>
      <View style={styles.kivImageContainer}>
        <Image aria-hidden source={getImage('kivLogoWhiteBlue')} resizeMode="contain" style={styles.kivImage} />
      </View>
      <CopyDetailRow label={t('accounts.copy.bankName')} value={KORVEL_BANK_NAME} />
      <CopyDetailRow label={t('accounts.information.accountHolder')} value={customer.fullName} />
      <CopyDetailRow label={t('accounts.information.bankCode')} value={account.bankCode} />
      <CopyDetailRow label={t('accounts.information.branchCode')} value={account.branchCode} />
      <CopyDetailRow label={t('accounts.information.accountNumber')} value={account.accountNumber} />
    </Card>
  );
}

const styles = StyleSheet.create({
  kivImageContainer: {
    alignItems: 'center',
    paddingVertical: 30,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.black,
  },
  kivImage: { width: 104, height: 29 },
});
