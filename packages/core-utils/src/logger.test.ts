type LoggerModule = typeof import('./logger');

const load = () => {
  let module: LoggerModule | undefined;
  jest.isolateModules(() => {
    module = require('./logger');
  });
  return module as LoggerModule;
};

const createReporter = () => ({ captureException: jest.fn(), captureMessage: jest.fn(), setContext: jest.fn() });

it('hands over the reports made before the crash reporter was there, then reports at once', async () => {
  const { Logger, setCrashReporter } = load();
  const { captureException, captureMessage } = Logger.sentry;
  const early = new Error('early');
  await Promise.reject(early).catch(captureException);
  captureMessage('No version found', { tags: { scope: 'start' } });

  const reporter = createReporter();
  setCrashReporter(reporter);
  expect(reporter.captureException.mock.calls).toEqual([[early, undefined]]);
  expect(reporter.captureMessage.mock.calls).toEqual([['No version found', { tags: { scope: 'start' } }]]);

  captureMessage('later');
  expect(reporter.captureMessage).toHaveBeenLastCalledWith('later', undefined);
});

it('keeps a bounded number of reports, and none once it is settled that there is no reporter', () => {
  const { Logger, setCrashReporter } = load();
  for (let index = 0; index < 1000; index += 1) Logger.sentry.captureMessage(`message ${index}`);
  const reporter = createReporter();
  setCrashReporter(reporter);
  expect(reporter.captureMessage.mock.calls.length).toBeLessThan(100);

  const other = load();
  other.Logger.sentry.captureMessage('early');
  other.setCrashReporter(null);
  other.Logger.sentry.captureMessage('dropped');
  const late = createReporter();
  other.setCrashReporter(late);
  expect(late.captureMessage).not.toHaveBeenCalled();
});

it('survives a failing crash reporter', () => {
  const { Logger, setCrashReporter } = load();
  const fail = () => {
    throw new Error('not started');
  };
  setCrashReporter({ captureException: fail, captureMessage: fail, setContext: fail });
  expect(() => Logger.sentry.captureException(new Error('lost'))).not.toThrow();
  expect(() => Logger.sentry.captureMessage('lost')).not.toThrow();
});
