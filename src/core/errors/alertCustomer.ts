/** For a failure that ends an action without failing it: nobody handles it on purpose, so the global alert tells. */
export function alertCustomer(error: unknown): void {
  void Promise.reject(error);
}
