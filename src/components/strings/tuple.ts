/** Not in use; its name is fixed. */
export function tuple<Values extends unknown[]>(...values: Values): Values {
  return values;
}
