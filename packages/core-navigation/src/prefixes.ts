import { Config } from 'core-config';

export type Stage = 'development' | 'staging' | 'production';

/** The site of limited releases has a plain address, without "www.". */
const isReleasesSite = (domain: string) => domain.startsWith('releases.');

/** The web addresses whose links open the app: two for each of the brand's domains. */
export const createPrefixLinks = (stage: Stage) =>
  Config.DOMAINS.flatMap((domain) => {
    const host = stage === 'production' ? domain : `lab.${domain}`;
    return [`https://${isReleasesSite(domain) ? '' : 'www.'}${host}/`, `https://*.${host}/`];
  });
