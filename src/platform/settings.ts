/** Settings of the build; `.env.example` tells each. */
const env = import.meta.env;

export const servicePhone: string = env.CORVAN_SERVICE_PHONE ?? '';

export type Environment = 'ONLINE' | 'TEST';

/** The address of a back end that the host app has no answer for. */
export const defaultHost = (environment: Environment, name: string): string =>
  env[`CORVAN_${environment}_${name}_HOST`] ?? '';
