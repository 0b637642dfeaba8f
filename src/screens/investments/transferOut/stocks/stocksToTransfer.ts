import { Decimal } from 'decimal.js';
import type { StockToTransferOut } from '../../state/transferOutState';
import type { TransferableStocksQuery } from '../transferOut.generated';

type TransferableStock = TransferableStocksQuery['transferableStocks'][number];

/** All that can be moved is proposed: in Hong Kong, that is every whole board lot. */
export const toStockToTransfer = ({ __typename, lotSize, ...stock }: TransferableStock): StockToTransferOut => ({
  ...stock,
  lotSize: lotSize ?? 0,
  totalTransferSharesQuantity: lotSize
    ? Decimal.div(stock.sharesQuantity, lotSize).floor().times(lotSize).toNumber()
    : stock.sharesQuantity,
});

/** After some of them were sold: no more than there is, and nothing that the customer had left where it is. */
export const correctChoice = (
  chosen: readonly StockToTransferOut[],
  stocks: readonly TransferableStock[],
): StockToTransferOut[] =>
  stocks.map(toStockToTransfer).map((stock) => {
    const before = chosen.find(({ ric }) => ric === stock.ric)?.totalTransferSharesQuantity ?? 0;
    return { ...stock, totalTransferSharesQuantity: Math.min(before, stock.totalTransferSharesQuantity) };
  });

export const isChosen = ({ totalTransferSharesQuantity }: StockToTransferOut): boolean =>
  totalTransferSharesQuantity !== 0;
