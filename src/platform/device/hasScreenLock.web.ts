/** A browser cannot tell, and has no setting to send the customer to. */
export const hasScreenLock = async (): Promise<boolean> => true;
