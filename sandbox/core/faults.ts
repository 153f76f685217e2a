const MODES = ['slow', 'error', 'absent', 'cut', 'nonsense'] as const;

export interface Fault {
  /** One of the services, or `*` for all. */
  service: string;
  /**
   * slow: answers after `delayMs`. error: answers with `status` (500). absent: refuses the
   * connection. cut: carries the call out, then breaks off in the middle of the answer.
   * nonsense: answers 200 with text that is no JSON.
   */
  mode: (typeof MODES)[number];
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** How many calls it hits; without it, all until the next reset. */
  times?: number;
  /** Only calls whose address or body contains this text, for example an operation's name. */
  match?: string;
}

/** What keeps a fault from ever striking. */
export function mistakeIn(
  { service, mode }: Partial<Fault>,
  services: readonly string[],
): string | undefined {
  if (service && service !== '*' && !services.includes(service)) {
    return `No service "${service}". There are: ${services.join(', ')}, or * for all`;
  }
  if (!mode) return undefined;
  if (!MODES.includes(mode)) return `No mode "${mode}". There are: ${MODES.join(', ')}`;
  return service ? undefined : 'Which service?';
}

export interface Faults {
  add(fault: Fault): void;
  clear(service?: string): void;
  take(service: string, text: string): Fault | undefined;
}

export function createFaults(): Faults {
  let faults: Fault[] = [];
  return {
    add: (fault) => {
      faults.push({ ...fault });
    },
    clear: (service) => {
      faults = service ? faults.filter((fault) => fault.service !== service) : [];
    },
    take: (service, text) => {
      const fault = faults.find(
        (candidate) =>
          (candidate.service === service || candidate.service === '*') &&
          (!candidate.match || text.includes(candidate.match)),
      );
      if (fault?.times !== undefined) {
        fault.times -= 1;
        if (fault.times <= 0) faults = faults.filter((other) => other !== fault);
      }
      return fault;
    },
  };
}
