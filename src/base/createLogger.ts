/**
 * The one way to log. Output is discarded in every build, so that no message can carry customer
 * data into a device log.
 */
export class ConsoleLogger {
  constructor(
    readonly console: Console,
    readonly source = '',
  ) {}

  log<T>(message: T, ...args: unknown[]): T {
    return this.output(message, args, this.console.log);
  }

  warn<T>(message: T, ...args: unknown[]): T {
    return this.output(message, args, this.console.warn);
  }

  error<T>(message: T, ...args: unknown[]): T {
    return this.output(message, args, this.console.error);
  }

  output<T>(message: T, _args: readonly unknown[], _sink: Console['log']): T {
    return message;
  }
}

export const createLogger = (source?: string) => new ConsoleLogger(console, source);
