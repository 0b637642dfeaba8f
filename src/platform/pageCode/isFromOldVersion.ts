/** A phone has all code of its version. */
export const isFromOldVersion = async (_error: unknown): Promise<boolean> => false;
