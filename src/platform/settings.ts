/** Settings of the build; `.env.example` tells each. */
const env = import.meta.env;

export const servicePhone: string = env.CORVAN_SERVICE_PHONE ?? '';
