import '#/components/moreMenu/texts';
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { DateValue } from '#/components/dates/hongKongTime';
import { formatActivityDetailDate } from '#/components/dates/screenFormatters';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { CircleView } from '#/components/gradientShapes/CircleView';
import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { changeLocale } from '#/domain/customer/setLocale';

type Props = {
  title: string;
  amount: number;
  currency?: string | null;
  merchant?: string;
  last4?: string | null;
  date?: DateValue;
  children?: ReactNode;
  footer: ReactNode;
};

export function useTransactionReviewMoreMenuItems(): MenuItem[] {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  return [{ name: t('login.moreMenu.changeLanguage'), onPress: () => dispatch(changeLocale()) }];
}

/** A card payment that the customer is asked about. */
export function TransactionReview({ title, amount, currency, merchant, last4, date, children, footer }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const menuItems = useTransactionReviewMoreMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();

  return (
    <FlowWrapper
      hasHeader
      centerComponent={title}
      leftComponent={CloseButtonProps}
      rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }}
    >
      <UserInputTemplate centerVertically isFooterBlurred={false} footerChildren={footer}>
        <View style={styles.payment}>
          <CircleView size={64} backgroundColor={Colors.Supporting.selection} style={styles.mark}>
            <KivIcon name="security" size={32} color={Colors.Primary.brand} />
          </CircleView>
          <Text type="H3MediumBlack" textAlign="center">
            {merchant}
          </Text>
          <Amount fontSize="l" amount={amount} currencyLabel={currency || undefined} />
          {date !== undefined && <Text type="Label1LightGrey700">{formatActivityDetailDate(date, dates)}</Text>}
          {last4 ? <Text type="Label1LightGrey700">{t('fraud.transactionReview.card', { last4 })}</Text> : null}
          <View style={styles.message}>{children}</View>
        </View>
      </UserInputTemplate>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </FlowWrapper>
  );
}

const styles = StyleSheet.create({
  payment: { alignItems: 'center', gap: Spacings.XS, paddingHorizontal: Spacings.L },
  mark: { marginBottom: Spacings.M },
  message: { alignItems: 'center', gap: Spacings.L, marginTop: Spacings.L },
});
