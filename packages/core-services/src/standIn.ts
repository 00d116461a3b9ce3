type Call = { name: string; args: unknown[] };

/**
 * What the stand-ins of the outside services heard, in order, and what they shall answer. An outcome stands under the
 * name of its call, such as "push.subscribe": a value is the answer, an Error is thrown, and a function gets the
 * call's arguments and may take its time. Browser tests and developers reach it as `__services`.
 */
export const services = {
  calls: [] as Call[],
  outcomes: {} as Record<string, unknown>,
  reset() {
    services.calls.length = 0;
    services.outcomes = {};
  },
};

declare global {
  var __services: typeof services;
}
globalThis.__services = services;

/** Takes the place of a phone SDK: records every call, then gives the outcome set for it, else the usual answer. */
export function createStandIn<Sdk extends object>(service: string, usual: Sdk): Sdk {
  const methods = Object.entries(usual).map(([method, answer]) => {
    const name = `${service}.${method}`;
    const play = (...args: unknown[]) => {
      services.calls.push({ name, args });
      const outcome = name in services.outcomes ? services.outcomes[name] : answer;
      if (outcome instanceof Error) throw outcome;
      return typeof outcome === 'function' ? outcome(...args) : outcome;
    };
    return [method, play];
  });
  return Object.fromEntries(methods) as Sdk;
}
