/** Nothing uses it yet. */
export function tuple<Values extends unknown[]>(...values: Values): Values {
  return values;
}
