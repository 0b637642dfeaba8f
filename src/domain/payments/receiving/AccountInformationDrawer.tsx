import './texts';
import { StyleSheet, View } from 'react-native';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CardLinkagePill } from '#/domain/cards/spendingAccount/CardLinkagePill';
import { FpsLinkagePill } from '../fps/FpsLinkagePill';
import { useMainAccountDetailQuery } from './mainAccountDetail.generated';

/** The numbers by which others pay into the main account. */
export function AccountInformationDrawer({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      onDismiss={hide}
      title={t('accounts.information.title')}
      contentContainerStyle={styles.content}
    >
      <AccountInformation />
    </ScrollViewDrawer>
  );
}

function AccountInformation() {
  const t = useTranslation();
  const { data: customer, isLoading, refetch } = useQueryState(useMainAccountDetailQuery(), (data) => data.customer);
  const account = customer?.mainAccount;

  if (!isLoading && !account) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
  return (
    <>
      <FpsLinkagePill />
      <CardLinkagePill />
      <Text type="Label1LightGrey700" mb="S">
        {t('accounts.information.description')}
      </Text>
      <CopyRow label={t('accounts.information.accountHolder')} value={customer?.fullName} />
      <CopyRow label={t('accounts.information.bankCode')} value={account?.bankCode} />
      <CopyRow label={t('accounts.information.branchCode')} value={account?.branchCode} />
      <CopyRow label={t('accounts.information.accountNumber')} value={account?.accountNumber} />
    </>
  );
}

function CopyRow({ label, value }: { label: string; value: string | undefined }) {
  const t = useTranslation();
  const copy = useCopyToClipboard(value);
  return (
    <PressableOpacity
      aria-label={value ? t('accounts.information.copy', { label, value }) : label}
      disabled={!value}
      onPress={copy}
      viewStyle={styles.row}
    >
      <View>
        <Text type="Label2LightGrey700">{label}</Text>
        <View style={styles.value}>
          {value ? (
            <Text type="H4MediumBlack" hasTabularFigures>
              {value}
            </Text>
          ) : (
            <RectangleLoadingSkeleton width={96} height={Spacings.M} borderRadius="circular" />
          )}
        </View>
      </View>
      <Icon name="copy" size={20} color={Colors.Primary.brand} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: Spacings.S },
  value: { minHeight: Spacings.L, justifyContent: 'center' },
});
