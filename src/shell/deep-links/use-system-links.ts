/** The phone's router hears the system's links itself and asks `redirectSystemPath`. */
export function useSystemLinks(_state: { isAppReady: boolean }): void {}
