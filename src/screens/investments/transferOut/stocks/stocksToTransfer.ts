import { Decimal } from 'decimal.js';
import type { StockToTransferOut } from '../../state/transferOutState';
import type { TransferableStocksQuery } from '../transferOut.generated';

type TransferableStock = TransferableStocksQuery['transferableStocks'][number];

/** In Hong Kong, only whole board lots can be moved. */
export const getTransferableQuantity = ({
  sharesQuantity,
  lotSize,
}: Pick<TransferableStock, 'sharesQuantity' | 'lotSize'>): number =>
  lotSize ? Decimal.div(sharesQuantity, lotSize).floor().times(lotSize).toNumber() : sharesQuantity;

/** All that can be moved is proposed. */
export const toStockToTransfer = ({ __typename, lotSize, ...stock }: TransferableStock): StockToTransferOut => ({
  ...stock,
  lotSize: lotSize ?? 0,
  totalTransferSharesQuantity: getTransferableQuantity({ ...stock, lotSize }),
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
