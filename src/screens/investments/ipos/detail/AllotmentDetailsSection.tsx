import '../texts';
import './texts';
import { View } from 'react-native';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { isDefined } from '#/components/strings/isDefined';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { getIssuePriceFormatter } from '#/domain/investments/ipos/getIssuePriceFormatter';
import { useIpoQuantityAndLotsFormatter } from '#/domain/investments/ipos/useIpoQuantityAndLotsFormatter';
import { type IpoItem, isCompletedByStatus } from '../ipoStatuses';
import { useIpoIssuePriceRangeFormatter } from '../useIpoIssuePriceRangeFormatter';
import { SectionHeader } from './SectionHeader';

/** What came of the application. Nothing before the allotment. */
export function AllotmentDetailsSection({ item: { status, ipo, application } }: { item: IpoItem }) {
  const t = useTranslation();
  const formatQuantity = useIpoQuantityAndLotsFormatter();
  const formatPrice = useIpoIssuePriceRangeFormatter(getIssuePriceFormatter(ipo).formatIssuePrice);
  if (!application || !isCompletedByStatus(status, InvestmentIpoStatus.PostAllotment)) return null;

  const { numberOfSharesAllotted, numberOfLotsAllotted, allottedAmount, refundAmount } = application;
  const isAllotted = Number(numberOfSharesAllotted) > 0;
  return (
    <View>
      <SectionHeader
        title={t('investments.ipo.detail.allotment')}
        rightElement={
          <Pill
            text={t(isAllotted ? 'investments.ipo.status.allotted' : 'investments.ipo.status.notAllotted')}
            type={isAllotted ? PillType.POSITIVE : PillType.NEGATIVE}
          />
        }
      />
      <KeyValueItems
        keyValues={[
          {
            keyTitle: t('investments.ipo.field.label.finalPrice'),
            value: formatPrice({ min: ipo.finalPrice, currency: ipo.currency }),
            isFieldHidden: !isDefined(ipo.finalPrice),
          },
          {
            keyTitle: t('investments.ipo.field.label.totalSharesAllotted'),
            value: formatQuantity({
              numberOfShares: numberOfSharesAllotted ?? 0,
              numberOfLots: numberOfLotsAllotted ?? 0,
            }),
          },
          {
            keyTitle: t('investments.ipo.field.label.allottedAmount'),
            value: amountWithCurrency(allottedAmount ?? 0, ipo.currency),
          },
          {
            keyTitle: t('investments.ipo.field.label.refundAmount'),
            value: amountWithCurrency(refundAmount ?? 0, ipo.currency),
          },
        ]}
      />
    </View>
  );
}
