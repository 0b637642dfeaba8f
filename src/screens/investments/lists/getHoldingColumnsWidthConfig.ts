const NUMBER_COLUMN_SHARE = 0.3;

/** The two columns of figures in a row of holdings. The name takes the rest. */
export const getHoldingColumnsWidthConfig = (width: number) => ({
  center: NUMBER_COLUMN_SHARE * width,
  right: NUMBER_COLUMN_SHARE * width,
});
