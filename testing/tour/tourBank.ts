import { type ChildProcess, execFileSync, fork } from 'node:child_process';
import { join } from 'node:path';
import type { BoundPhone } from '../../bank/practice/bindPhone.ts';
import type { Leg, Visit } from '../../e2e/tour/Leg.ts';

const SCRIPT = join(__dirname, 'tourProcess.mts');
const QUIET = '--disable-warning=ExperimentalWarning';

export const listLegs = (): Leg[] =>
  JSON.parse(execFileSync(process.execPath, [QUIET, SCRIPT], { encoding: 'utf8', env: process.env }));

const answerOf = <Answer extends object>(child: ChildProcess) =>
  new Promise<Answer>((resolve, reject) => {
    const onExit = () => reject(new Error('The local bank has stopped.'));
    child.once('exit', onExit).once('message', (answer: Answer & { failure?: string }) => {
      child.off('exit', onExit);
      if (answer.failure) reject(new Error(answer.failure));
      else resolve(answer);
    });
  });

export async function startTourBank() {
  const child = fork(SCRIPT, { execArgv: [QUIET], env: process.env });
  const { url } = await answerOf<{ url: string }>(child);
  return {
    url,
    /** Makes the bank as new, binds a phone and prepares the leg's stops. */
    prepare({ title }: Leg) {
      child.send(title);
      return answerOf<{ phone?: BoundPhone; visits: Visit[] }>(child);
    },
    stop: () => child.kill(),
  };
}
