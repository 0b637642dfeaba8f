/** Calls `operation` up to `retries` + 1 times, and raises the last failure. Nothing uses it yet. */
export async function retry<Result>(operation: () => Promise<Result>, retries: number): Promise<Result> {
  try {
    return await operation();
  } catch (error) {
    if (retries <= 0) throw error;
    return retry(operation, retries - 1);
  }
}
