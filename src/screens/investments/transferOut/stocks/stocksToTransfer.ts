import { Decimal } from 'decimal.js';
import type { StockToTransferOut } from '../../state/transferOutState';
import type { TransferableStocksQuery } from '../transferOut.generated';

export type TransferableStock = TransferableStocksQuery['transferableStocks'][number];

/** All that can be moved is proposed: in Hong Kong, that is every whole board lot. */
export const toStockToTransfer = ({ __typename, lotSize, ...stock }: TransferableStock): StockToTransferOut => ({
  ...stock,
  lotSize: lotSize ?? 0,
  totalTransferSharesQuantity: lotSize
    ? Decimal.div(stock.sharesQuantity, lotSize).floor().times(lotSize).toNumber()
    : stock.sharesQuantity,
});

export const isChosen = ({ totalTransferSharesQuantity }: StockToTransferOut): boolean =>
  totalTransferSharesQuantity !== 0;
