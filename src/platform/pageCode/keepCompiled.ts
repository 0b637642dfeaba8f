/** An installed app is compiled when it is built. */
export function keepCompiled(): void {}
