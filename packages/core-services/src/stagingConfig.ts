const coreConfig = jest.requireActual<typeof import('core-config')>('core-config');

/** Development builds send nothing: tests of what is sent put this in the place of `core-config`. */
export default {
  ...coreConfig,
  Config: { ...coreConfig.Config, STAGE: 'staging', IS_DEVELOPMENT: false, IS_STAGING: true, SENTRY_DSN: 'dsn' },
};
