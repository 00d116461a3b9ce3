import { Logger } from 'core-utils';
import * as Fetch from 'expo-background-fetch';
import * as TaskManager from 'expo-task-manager';

const MINIMUM_INTERVAL_SECONDS = 60;

/** The task answers whether it found new data. */
function defineTask(name: string, task: () => Promise<boolean>) {
  TaskManager.defineTask(name, async () => {
    try {
      return (await task()) ? Fetch.BackgroundFetchResult.NewData : Fetch.BackgroundFetchResult.NoData;
    } catch {
      return Fetch.BackgroundFetchResult.Failed;
    }
  });
}

async function registerFetchTaskAsync(name: string, task: () => Promise<boolean>) {
  defineTask(name, task);
  const status = await Fetch.getStatusAsync();
  if (status === Fetch.BackgroundFetchStatus.Restricted || status === Fetch.BackgroundFetchStatus.Denied) {
    Logger.log('Background execution is disabled');
    return;
  }
  Logger.debug('Background execution allowed');
  const registered = await TaskManager.getRegisteredTasksAsync();
  if (registered.some(({ taskName }) => taskName === name)) {
    Logger.log(`Task ${name} already registered, skipping`);
  } else {
    Logger.log('Registering task');
    await Fetch.registerTaskAsync(name);
    Logger.debug('Registered tasks', await TaskManager.getRegisteredTasksAsync());
  }
  Logger.log('Setting interval to', MINIMUM_INTERVAL_SECONDS);
  await Fetch.setMinimumIntervalAsync(MINIMUM_INTERVAL_SECONDS);
}

async function unregisterTaskAsync(name: string) {
  try {
    if (await TaskManager.isTaskRegisteredAsync(name)) await Fetch.unregisterTaskAsync(name);
    else Logger.debug(`Task ${name} is not registered`);
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

/** Work that the system runs while the app is away. */
export const BackgroundFetch = {
  getStatusAsync: () => Fetch.getStatusAsync(),
  isTaskRegisteredAsync: (name: string) => TaskManager.isTaskRegisteredAsync(name),
  registerFetchTaskAsync,
  unregisterTaskAsync,
};
