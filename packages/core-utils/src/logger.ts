import { Dropped } from './Dropped';

export interface ReportContext {
  extra?: Record<string, unknown>;
  level?: 'fatal' | 'error' | 'warning' | 'info' | 'debug';
  tags?: Record<string, string>;
}

export interface CrashReporter {
  captureException(error: unknown, context?: ReportContext): void;
  captureMessage(message: string, context?: ReportContext): void;
  /** Details that go with every later report, until null takes them away. */
  setContext(name: string, details: Record<string, unknown> | null): void;
}

type Level = 'debug' | 'info' | 'log' | 'warn' | 'error';
type Report = (reporter: CrashReporter) => void;

const LEVELS: readonly unknown[] = ['debug', 'info', 'log', 'warn', 'error'] satisfies Level[];
const isLevel = (value: unknown): value is Level => LEVELS.includes(value);

/** Other apps and a cable can read the log of a released app, so only developers' builds write to it. */
const isLogShown = __DEV__ && process.env.NODE_ENV !== 'test';

/**
 * For all that is said to the crash reporter. It must not end the app by a failure of its own, least of all inside catch
 * blocks and rejection handlers.
 */
export function quietly(action: () => void) {
  try {
    action();
  } catch {
    // There is no place left to report to.
  }
}

const write = (level: Level, ...values: unknown[]) =>
  quietly(() => {
    if (isLogShown) console[level](...values);
  });

function format(value: unknown) {
  if (typeof value !== 'object' || value === null || value instanceof Error) return value;
  try {
    return JSON.stringify(value, null, 2);
  } catch {
    return value;
  }
}

/** Reports made before the crash reporter is there, the newest last. Null once it is settled that there is none. */
let waiting: Report[] | null = [];
let crashReporter: CrashReporter | null = null;
const MAX_WAITING = 30;

function send(report: Report) {
  const reporter = crashReporter;
  if (reporter) quietly(() => report(reporter));
  else if (waiting && waiting.length < MAX_WAITING) waiting.push(report);
}

/**
 * Connects the crash reporter, which also gets the reports made since the start. Null settles that this build has none:
 * reports are dropped.
 */
export function setCrashReporter(reporter: CrashReporter | null) {
  const reports = waiting ?? [];
  waiting = null;
  crashReporter = reporter;
  reports.forEach(send);
}

/** Notes for developers and reports to the crash reporter. No member ever throws, and each works without `Logger`. */
export const Logger = {
  /** Takes a message and values; a level in front ("error") sets the level of what follows. */
  log: (message: unknown, ...values: unknown[]) => {
    if (isLevel(message) && values.length > 0) write(message, ...values);
    else write('log', message, ...values);
  },
  debug: (message: unknown, ...values: unknown[]) => write('debug', message, ...values),
  info: (message: unknown) => write('info', message),
  warn: (message: unknown, ...values: unknown[]) => write('warn', message, ...values),
  json: (label: unknown, ...values: unknown[]) => {
    if (isLogShown) write('log', ...[label, ...values].map(format));
  },
  tag:
    (name: string) =>
    (message: unknown, ...values: unknown[]) =>
      write('log', `[${name}]`, message, ...values),
  sentry: {
    captureException: (error: unknown, context?: ReportContext) => {
      if (error instanceof Dropped) return;
      write('warn', error, ...(context ? [context] : []));
      send((reporter) => reporter.captureException(error, context));
    },
    captureMessage: (message: string, context?: ReportContext) => {
      write('warn', message, ...(context ? [context] : []));
      send((reporter) => reporter.captureMessage(message, context));
    },
    setContext: (name: string, details: Record<string, unknown> | null) =>
      quietly(() => crashReporter?.setContext(name, details)),
  },
};
