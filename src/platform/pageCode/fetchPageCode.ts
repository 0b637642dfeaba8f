/** An installed app has all its code. */
export const fetchPageCode = async () => {};
