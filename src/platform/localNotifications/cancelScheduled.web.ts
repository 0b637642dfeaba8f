/** A closed page cannot show a notification, so a browser never has one scheduled. */
export async function cancelScheduled(_id: string): Promise<void> {}
