export const timeoutPromise = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));
