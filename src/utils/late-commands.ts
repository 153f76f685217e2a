import { createDeferred } from './deferred';

type Command = (...values: never[]) => unknown;
type CommandName<Value> = {
  [Name in keyof Value]: Value[Name] extends Command ? Name : never;
}[keyof Value];

/**
 * Commands of a provider whose work loads late. What the first screen asks for isn't lost: it is
 * done, in the same order, as soon as the work behind it is there.
 */
export function createLateCommands<Value extends object>() {
  const loaded = createDeferred<Value>();
  return {
    later: <Name extends CommandName<Value>>(name: Name): Value[Name] =>
      (async (...values: never[]) =>
        ((await loaded.promise)[name] as Command)(...values)) as Value[Name],
    start: loaded.resolve,
  };
}
