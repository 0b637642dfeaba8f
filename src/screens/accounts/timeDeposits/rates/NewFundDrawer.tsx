/*
 * Explains in a drawer how new funds are counted, and shows the reference balance and the new
 * funds below the explanation. It keeps no state: the parent decides when it is open and what its
 * button does.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = {
  isVisible: boolean;
  onDismiss: () => void;
  currency: CurrencyCode;
  /**
   * Both balances must already be in the given currency, since they are formatted with it and not
   * converted here.
   */
  referenceBalance: number;
  newFundBalance: number;
  primaryBtn: ButtonRecord;
};

/**
 * The rest, isVisible, onDismiss and primaryBtn, goes to ScrollViewDrawer as it is, so a prop
 * added to Props reaches it too unless it is taken out here.
 */
export function NewFundDrawer({ currency, referenceBalance, newFundBalance, ...drawer }: Props) {
  const t = useTranslation();

  return (
    <ScrollViewDrawer
      {...drawer}
      title={t('accounts.timeDeposit.newFund.drawer.title')}
      contentContainerStyle={styles.body}
    >
      <Text type="BodyLightGrey700" mb="M">
        {t('accounts.timeDeposit.newFund.drawer.description')}
      </Text>
      <KeyValueField
        py="SM"
        keyTitle={t('accounts.timeDeposit.newFund.drawer.referenceBalance')}
        value={amountWithCurrency(referenceBalance, currency)}
      />
      <Divider />
      <KeyValueField
        py="SM"
        keyTitle={t('accounts.timeDeposit.newFund.info.label')}
        value={amountWithCurrency(newFundBalance, currency)}
      />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L } });
