/*
 * Runs the bank as a child process and sends its address to the parent.
 */
import { startBank } from '../bank/server.ts';

/**
 * Port 0 lets the system pick a free one, so the address is known only now.
 */
const { url } = await startBank({ port: 0 });
process.send?.(url);
// Ends the bank along with its parent.
process.on('disconnect', () => process.exit());
