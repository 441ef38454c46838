import { POST_REFERENCE_CONFIG } from './POST_REFERENCE_CONFIG';

export interface AddressRules {
  protocols?: readonly string[];
  allowRelative?: boolean;
  maxLength?: number;
  /** "*": any host. */
  allowHosts?: readonly string[] | string;
  /** An address that matches one of them is valid at once. */
  whitelist?: readonly RegExp[];
}

const { errors, protocols: WEB_PROTOCOLS, maxLength: MAX_LENGTH } = POST_REFERENCE_CONFIG.link;

function parseUrl(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

function findError(address: string, rules: AddressRules): string | undefined {
  const { protocols = WEB_PROTOCOLS, allowRelative, maxLength = MAX_LENGTH, allowHosts = '*', whitelist = [] } = rules;
  if (whitelist.some((pattern) => pattern.test(address))) return undefined;
  if (!allowRelative && (address.startsWith('/') || !address.includes('://'))) return errors.RELATIVE_NOT_ALLOWED;
  if (address.length > maxLength) return errors.LENGTH_EXCEED;
  const url = parseUrl(address);
  if (!url) return allowRelative && !address.includes('://') ? undefined : errors.PROTOCOLS_NOT_ALLOWED;
  if (allowHosts !== '*' && ![allowHosts].flat().includes(url.hostname)) return errors.HOSTS_NOT_ALLOWED;
  if (!allowRelative && !protocols.includes(url.protocol)) return errors.PROTOCOLS_NOT_ALLOWED;
  return url.port ? errors.PORTS_NOT_ALLOWED : undefined;
}

/** True, or an error whose message is one of the codes of the link reference. */
export function validateUrl(address: string, rules: AddressRules = {}): true | Error {
  const code = findError(address, rules);
  return code ? new Error(code) : true;
}
