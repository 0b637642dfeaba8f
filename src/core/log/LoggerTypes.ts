import type { LogBackEnd } from './LogBackEnd';

/** Names a back end, for a record that is not meant for all of them. */
export class LoggerTypes {
  static readonly Datadog = new LoggerTypes('DatadogLogger');
  static readonly Console = new LoggerTypes('ConsoleLogger');

  readonly value: string;

  private constructor(value: string) {
    this.value = value;
  }

  equals(backEnd: LogBackEnd): boolean {
    return backEnd.className === this.value;
  }
}
