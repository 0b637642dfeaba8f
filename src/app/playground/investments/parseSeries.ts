import type { ChartPoint } from '#/components/lineChart/types';

const TIME = /^(\d{4})(\d{2})(\d{2})(\d{2})(\d{2})$/;

/** The closing price of each bar, under its time. */
export const parseSeries = (series: string): ChartPoint[] =>
  series.split('\n').map((bar) => {
    const [time = '', , , , close] = bar.split(',');
    return { x: time.replace(TIME, '$1-$2-$3 $4:$5'), y: Number(close) };
  });
