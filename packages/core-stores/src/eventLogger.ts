type LogEvent = (name: string, parameters: Record<string, string>) => void;

let logger: LogEvent = () => undefined;

/** Connects the analytics service, which lies above the stores. */
export const setEventLogger = (logEvent: LogEvent) => {
  logger = logEvent;
};

export const logEvent: LogEvent = (name, parameters) => logger(name, parameters);
