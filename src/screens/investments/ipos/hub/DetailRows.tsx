import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { getIssuePriceFormatter } from '#/domain/investments/ipos/getIssuePriceFormatter';
import { useIpoQuantityAndLotsFormatter } from '#/domain/investments/ipos/useIpoQuantityAndLotsFormatter';
import type { IpoItem } from '../ipoStatuses';
import { useIpoIssuePriceRangeFormatter } from '../useIpoIssuePriceRangeFormatter';

const PILLS = {
  [InvestmentIpoStatus.Applied]: PillType.FREQUENCY,
  [InvestmentIpoStatus.ClosedProcessing]: PillType.PROGRESS,
} as const;

/** What matters about an offering in its status. Nothing for a status that this version does not know. */
export function DetailRows({ item }: { item: IpoItem }) {
  const rows = useDetailRows(item);
  return rows.length > 0 ? <KeyValueItems keyValues={rows} verticalSpacing={6} /> : null;
}

function useDetailRows({ status, ipo, application }: IpoItem): KeyValueItemType[] {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const formatQuantity = useIpoQuantityAndLotsFormatter();
  const { formatIssuePrice } = getIssuePriceFormatter(ipo);
  const formatPriceRange = useIpoIssuePriceRangeFormatter(formatIssuePrice);

  const deadline: KeyValueItemType = {
    keyTitle: t('investments.ipo.field.label.deadline'),
    value: dates.getLocalisedFormat('timeDayMonthYear', ipo.deadlineDatetime),
  };
  const allotmentDate: KeyValueItemType = {
    keyTitle: t('investments.ipo.field.label.allotmentDate'),
    value: dates.getLocalisedFormat('dayMonthYear', ipo.allotmentDate),
  };
  const statusRow = (text: string, type: PillType): KeyValueItemType => ({
    keyTitle: t('investments.ipo.field.label.status'),
    value: <Pill text={text} type={type} />,
  });

  switch (status) {
    case InvestmentIpoStatus.Available:
      return [
        {
          keyTitle: t('investments.ipo.field.label.issuePrice'),
          value: formatPriceRange({ min: ipo.minOfferPrice, max: ipo.maxOfferPrice, currency: ipo.currency }),
        },
        {
          keyTitle: t('investments.ipo.field.label.minimumShares'),
          value: formatDecimal(ipo.minimumNumberOfShares, 0),
        },
        deadline,
      ];

    case InvestmentIpoStatus.Applied:
    case InvestmentIpoStatus.ClosedProcessing:
      return [
        statusRow(t(`investments.ipo.status.${status}`), PILLS[status]),
        {
          keyTitle: t('investments.ipo.field.label.subscribedQuantity'),
          value: formatQuantity({
            numberOfShares: application?.numberOfSharesApplied ?? 0,
            numberOfLots: application?.numberOfLotsApplied ?? 0,
          }),
        },
        {
          keyTitle: t('investments.ipo.field.label.subscribedAmount'),
          value: amountWithCurrency(application?.applicationAmount ?? 0, ipo.currency),
        },
        status === InvestmentIpoStatus.Applied ? deadline : allotmentDate,
      ];

    case InvestmentIpoStatus.PostAllotment:
    case InvestmentIpoStatus.Listed: {
      const numberOfShares = application?.numberOfSharesAllotted ?? 0;
      return [
        numberOfShares > 0
          ? statusRow(t('investments.ipo.status.allotted'), PillType.POSITIVE)
          : statusRow(t('investments.ipo.status.notAllotted'), PillType.NEGATIVE),
        {
          keyTitle: t('investments.ipo.field.label.totalSharesAllotted'),
          value: formatQuantity({ numberOfShares, numberOfLots: application?.numberOfLotsAllotted ?? 0 }),
        },
        {
          keyTitle: t('investments.ipo.field.label.allottedAmount'),
          value: amountWithCurrency(application?.allottedAmount ?? 0, ipo.currency),
        },
        allotmentDate,
      ];
    }

    default:
      Logger.warn(
        'DetailRows: unhandled IPO status',
        { status },
        { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_IPO },
      );
      return [];
  }
}
