/**
 * The build settings and what they are in development. Each is overridden by the environment variable of its name.
 * The values here need no account: the outside services answer with their stand-ins, and addresses that begin with
 * "/" belong to the sample shop that serves the app.
 */
const DEVELOPMENT_SETTINGS = {
  API_URL: '/en/graphql/',
  APP: 'trovana',
  APP_FLYER_APP_ID: 'development',
  APP_FLYER_DEV_KEY: 'development',
  BREVO_CLIENT_ID: 'development',
  CLIENT_ID_GOOGLE_ANDROID: 'development-android',
  CLIENT_ID_GOOGLE_APPLE: 'development-apple',
  DATADOG_APPLICATION_ID: 'development',
  DATADOG_CLIENT_TOKEN: 'development',
  FACEBOOK_APP_ID: '',
  GOOGLE_AUTOCOMPLETE_API_KEY: 'development',
  HCAPTHA_BASE_URL: '/captcha/',
  HCAPTHA_SITE_KEY: 'development',
  IS_E2E: 'false',
  MERCHANT_ID: 'development',
  MERCHANT_NAME: 'Sample shop',
  NEW_CART_FLOW: 'false',
  PUBLIC_URL: '/en/',
  SENTRY_DSN: '',
  STAGE: 'development',
  ANDROID_GOOGLE_MAPS_KEY: '',
  IOS_GOOGLE_MAPS_KEY: '',
};

/** What only the phones' projects need, once they have these services. It isn't told to the app. */
const PROJECT_SETTINGS = {
  // Expo's build service keeps a project for each brand. It looks for the id in what the app is told, so this one is.
  EAS_PROJECT_ID: '',
  // Comes with FACEBOOK_APP_ID.
  FACEBOOK_CLIENT_TOKEN: '',
  // The two files that Firebase gives, one for each phone.
  GOOGLE_SERVICES_JSON: '',
  GOOGLE_SERVICE_INFO_PLIST: '',
  // Builds then want SENTRY_AUTH_TOKEN, too. It is a secret, so nothing here reads or keeps it.
  SENTRY_ORG: '',
  SENTRY_PROJECT: '',
  // Stores take a build only when this is higher than before.
  VERSION_CODE: '1',
};

type Environment = Record<string, string | undefined>;

function override<Values extends Environment>(defaults: Values, env: Environment) {
  const entries = Object.entries(defaults).map(([name, value]) => [name, env[name] ?? value]);
  return Object.fromEntries(entries) as Values;
}

export const readSettings = (env: Environment) => override(DEVELOPMENT_SETTINGS, env);
export const readProjectSettings = (env: Environment) => override(PROJECT_SETTINGS, env);
