export const ENVIRONMENTS = {
  DEVELOPMENT: 'DEVELOPMENT',
  PRODUCTION: 'PRODUCTION',
  TEST: 'TEST',
} as const;
export type Environment = keyof typeof ENVIRONMENTS;

export interface Config {
  /** Logs every event of the event bus. */
  debug: boolean;
  /** Times the reducers. */
  debugPerformance: boolean;
  /** Shows the server picker on the sign-in screen. */
  enableEnvironmentPicker: boolean;
  enableFileLogger: boolean;
  /** iOS: registers for push notifications with the sandbox push service. */
  forceIosPNSSandbox: boolean;
  /** Hides in-app developer warnings. */
  ignoreAllLogs: boolean;
}

const DEFAULTS: Config = {
  debug: false,
  debugPerformance: false,
  enableEnvironmentPicker: false,
  enableFileLogger: false,
  forceIosPNSSandbox: false,
  ignoreAllLogs: true,
};

const CONFIG_BY_ENVIRONMENT: Record<Environment, Partial<Config>> = {
  DEVELOPMENT: { enableEnvironmentPicker: true, enableFileLogger: true },
  PRODUCTION: {},
  TEST: { enableEnvironmentPicker: true },
};

const isEnvironment = (name: unknown): name is Environment =>
  typeof name === 'string' && Object.hasOwn(ENVIRONMENTS, name);

/** Without a known name, defaults to development in a dev bundle and to production otherwise. */
function getEnvironment(): Environment {
  const name = process.env.EXPO_PUBLIC_ENVIRONMENT;
  if (isEnvironment(name)) return name;
  return typeof __DEV__ !== 'undefined' && __DEV__ ? 'DEVELOPMENT' : 'PRODUCTION';
}

export const isDevelopment = (): boolean => getEnvironment() === ENVIRONMENTS.DEVELOPMENT;
export const isProduction = (): boolean => getEnvironment() === ENVIRONMENTS.PRODUCTION;
export const isTestBuild = (): boolean => getEnvironment() === ENVIRONMENTS.TEST;

export const config: Config = { ...DEFAULTS, ...CONFIG_BY_ENVIRONMENT[getEnvironment()] };
